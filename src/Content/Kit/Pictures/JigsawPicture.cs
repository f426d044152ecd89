namespace Content.Kit.Pictures;

/// <summary>The picture of a jigsaw puzzle, in colour and as a pencil drawing. The pieces are cut out of both.</summary>
public sealed class JigsawPicture(Sprite picture)
{
    /// <summary>The coloured picture, for pieces that the player has lit.</summary>
    public Sprite Lit => picture;

    /// <summary>The pencil drawing, for pieces that the player has not lit yet.</summary>
    public Sprite Drawing { get; } = new CachedPicture(new PencilDrawing(picture));
}
