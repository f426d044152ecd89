using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>A ring along the edge of its area.</summary>
public sealed class Ring(float width, Colour colour) : Sprite
{
    public override Vector2 Size => new(200);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width };
        area.Inflate(-width / 2, -width / 2);
        canvas.DrawOval(area, paint);
    }
}
