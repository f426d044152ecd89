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

    /// <summary>Paints a ring around the origin of the canvas, as a part of another picture.</summary>
    /// <param name="radius">measured to the middle of the line</param>
    public static void Paint(SKCanvas canvas, float radius, float width, Colour colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour };
        canvas.DrawCircle(0, 0, radius, paint);
    }
}
