using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Two rows of faint waves at the bottom of a panel's paper.</summary>
public sealed class Waves : Sprite
{
    const float WaveSize = 92;

    /// <summary>Radius of the paper's corners, which clip the waves.</summary>
    const float PaperCorner = 41;

    readonly Sprite wave = PicturePaths.Icon("deco-waves");

    public override Vector2 Size => new(800, 120);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();

        // starts above the waves, so that only the lower corners clip them
        var paper = new SKRect(area.Left, area.Top - PaperCorner, area.Right, area.Bottom);
        canvas.ClipRoundRect(new SKRoundRect(paper, PaperCorner), SKClipOperation.Intersect, antialias: true);

        PaintRow(canvas, area, shift: 0, middleY: area.Bottom - 38, opacity: 0.27f);
        PaintRow(canvas, area, shift: WaveSize / 2, middleY: area.Bottom - 62, opacity: 0.16f);
        canvas.Restore();
    }

    /// <summary>Paints a row of waves that reaches beyond both edges of the picture.</summary>
    /// <param name="shift">how far the row is shifted to the left</param>
    void PaintRow(SKCanvas canvas, SKRect area, float shift, float middleY, float opacity)
    {
        using var faint = new SKPaint { Color = Colour.White.WithAlpha(opacity) };
        canvas.SaveLayer(faint);
        var wavesLeftOfMiddle = MathF.Ceiling(area.Width / 2 / WaveSize); // enough to reach the left edge
        var firstX = area.MidX - wavesLeftOfMiddle * WaveSize - shift;
        for (var x = firstX; x < area.Right + WaveSize; x += WaveSize)
            wave.Paint(canvas, SKRect.Create(x - WaveSize / 2, middleY - WaveSize / 2, WaveSize, WaveSize));
        canvas.Restore();
    }
}
