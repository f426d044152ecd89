using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// The tail of a speech bubble, pointing down. Its upper edge lies on the bubble's lower edge and opens the line there.
/// </summary>
public sealed class Tail : Sprite
{
    const float Line = 5;
    static readonly Colour ink = Colours.Ink, paper = 0xFFF6DF;

    public override Vector2 Size => new(40, 24);
    public override float Room => 2 * Line;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.Left, area.Top - 7);
        builder.LineTo(area.MidX, area.Bottom);
        builder.LineTo(area.Right, area.Top - 7);
        builder.Close();
        using var shape = builder.Snapshot();
        using var outline = new SKPaint
        {
            IsAntialias = true, Color = ink, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 2 * Line, StrokeJoin = SKStrokeJoin.Round,
        };
        using var face = new SKPaint { IsAntialias = true, Color = paper };
        canvas.Save();
        canvas.ClipRect(new SKRect(area.Left - 2 * Line, area.Top - Line, area.Right + 2 * Line, area.Bottom + 2 * Line));
        canvas.DrawPath(shape, outline);
        canvas.Restore();
        canvas.DrawPath(shape, face);
    }
}
