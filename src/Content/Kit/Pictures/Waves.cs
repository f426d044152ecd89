using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Two rows of waves, faint as a watermark, along the foot of a panel's paper.</summary>
public sealed class Waves : Sprite
{
    const float Wave = 92, PaperCorner = 41;
    readonly Sprite wave = PicturePaths.Icon("deco-waves");

    public override Vector2 Size => new(800, 120);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        var paper = new SKRect(area.Left, area.Top - PaperCorner, area.Right, area.Bottom);
        canvas.ClipRoundRect(new SKRoundRect(paper, PaperCorner), SKClipOperation.Intersect, antialias: true);
        PaintRow(canvas, area, 0, area.Bottom - 38, 0.27f);
        PaintRow(canvas, area, Wave / 2, area.Bottom - 62, 0.16f);
        canvas.Restore();
    }

    void PaintRow(SKCanvas canvas, SKRect area, float shift, float middle, float opacity)
    {
        using var faint = new SKPaint { Color = Colour.White.WithAlpha(opacity) };
        canvas.SaveLayer(faint);
        var outermost = MathF.Ceiling(area.Width / 2 / Wave) * Wave;
        for (var x = area.MidX - outermost - shift; x < area.Right + Wave; x += Wave)
            wave.Paint(canvas, SKRect.Create(x - Wave / 2, middle - Wave / 2, Wave, Wave));
        canvas.Restore();
    }
}
