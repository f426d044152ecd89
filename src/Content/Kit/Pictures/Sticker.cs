using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>An icon cut out of paper, with a cream rim and a soft shadow: so it stands out against the world.</summary>
public sealed class Sticker(Sprite icon) : Sprite
{
    const float WideRim = 5, NarrowRim = 4, LargeIcon = 100;
    const float ShadowDepth = 7, ShadowBlur = 5;
    const int RimSteps = 24;
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly Colour paper = 0xFFF9E8;
    static readonly Colour shadow = ((Colour)0x16262E).WithAlpha(0.43f);

    public override Vector2 Size => icon.Size;
    public override float Room => ShadowDepth + 2 * ShadowBlur;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var picture = PaintAlone(area, canvas.TotalMatrix.ScaleX);
        using var blur = SKImageFilter.CreateBlur(ShadowBlur, ShadowBlur);
        DrawSilhouette(canvas, picture, area, shadow, 0, ShadowDepth, blur);
        var rim = area.Width < LargeIcon ? NarrowRim : WideRim;
        for (var i = 0; i < RimSteps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / RimSteps);
            DrawSilhouette(canvas, picture, area, paper, rim * cos, rim * sin);
        }
        canvas.DrawImage(picture, area, smooth);
    }

    SKImage PaintAlone(SKRect area, float scale)
    {
        var size = new SKImageInfo((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale));
        using var surface = SKSurface.Create(size);
        icon.Paint(surface.Canvas, SKRect.Create(size.Width, size.Height));
        return surface.Snapshot();
    }

    static void DrawSilhouette(SKCanvas canvas, SKImage picture, SKRect area, Colour colour, float right, float down, SKImageFilter? filter = null)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint, ImageFilter = filter };
        area.Offset(right, down);
        canvas.DrawImage(picture, area, smooth, paint);
    }
}
