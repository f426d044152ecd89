using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>The tail of a speech bubble, pointing down. Place it at the lower edge of the bubble, where it covers the outline.</summary>
public sealed class Tail : Sprite
{
    const float LineWidth = 5;

    /// <summary>How far the tail reaches into the bubble, to cover its outline.</summary>
    const float Overlap = 7;

    static readonly Colour ink = Colours.Ink, paper = 0xFFF6DF;

    public override Vector2 Size => new(40, 24);
    public override float Overhang => 2 * LineWidth;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.Left, area.Top - Overlap);
        builder.LineTo(area.MidX, area.Bottom);
        builder.LineTo(area.Right, area.Top - Overlap);
        builder.Close();
        using var shape = builder.Snapshot();
        using var outline = new SKPaint
        {
            IsAntialias = true,
            Color = ink,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 2 * LineWidth, // half of it lies outside the shape
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var face = new SKPaint { IsAntialias = true, Color = paper };

        // cut off where the outline of the bubble begins
        canvas.Save();
        var clip = new SKRect(area.Left - 2 * LineWidth, area.Top - LineWidth, area.Right + 2 * LineWidth, area.Bottom + 2 * LineWidth);
        canvas.ClipRect(clip);
        canvas.DrawPath(shape, outline);
        canvas.Restore();
        canvas.DrawPath(shape, face);
    }
}
