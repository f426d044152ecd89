namespace Content.Kit.Pictures;

/// <summary>What a jigsaw puzzle shows, in both of its looks. Its pieces are cut out of them.</summary>
public sealed class JigsawPicture
{
    public JigsawPicture(Sprite picture)
    {
        Lit = new Kept(picture);
        Drawing = new Kept(new PencilDrawing(Lit));
    }

    public Sprite Lit { get; }
    public Sprite Drawing { get; }
}
