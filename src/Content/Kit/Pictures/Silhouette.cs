using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>The shape of another picture, in a single colour.</summary>
public sealed class Silhouette(Sprite picture, Colour colour) : Sprite
{
    public override Vector2 Size => picture.Size;
    public override bool TakesLong => picture.TakesLong;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint };
        canvas.SaveLayer(paint);
        picture.Paint(canvas, area);
        canvas.Restore();
    }
}
