namespace Content.Kit.Pictures;

/// <summary>What a jigsaw puzzle shows, in both of its looks. Its pieces are cut out of them.</summary>
public sealed class JigsawPicture(Sprite picture)
{
    public Sprite Lit => picture;
    public Sprite Drawing { get; } = new Kept(new PencilDrawing(picture));
}
