namespace Game.MyPathMove;

/// <summary>A way drawn on a panel.</summary>
[Unreached]
public sealed class ImagePath : PathPieces
{
    protected override void Show(SceneObject piece, Vector2 size)
    {
        var image = piece.Add<Image>();
        (image.Rect.Size, image.Colour) = (size, Colour);
    }
}
