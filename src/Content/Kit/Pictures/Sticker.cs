using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>An icon that looks cut out of paper. A cream rim and a soft shadow make it stand out against the world.</summary>
public sealed class Sticker(Sprite icon) : Sprite
{
    /// <summary>Widths of the rim. Icons narrower than <see cref="LargeIcon"/> get the narrow one.</summary>
    const float WideRim = 5, NarrowRim = 4;

    const float LargeIcon = 100;

    /// <summary>How far the shadow is shifted down.</summary>
    const float ShadowDepth = 7;

    const float ShadowBlur = 5;

    /// <summary>The rim is made of this many copies of the icon's silhouette, shifted in all directions.</summary>
    const int RimCopies = 24;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly Colour paper = 0xFFF9E8;
    static readonly Colour shadow = ((Colour)0x16262E).WithAlpha(0.43f);

    public override Vector2 Size => icon.Size;
    public override float Overhang => ShadowDepth + 2 * ShadowBlur;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var picture = PaintAlone(area, canvas.TotalMatrix.ScaleX);
        using var blur = SKImageFilter.CreateBlur(ShadowBlur, ShadowBlur);
        DrawSilhouette(canvas, picture, area, shadow, right: 0, down: ShadowDepth, blur);

        var rimWidth = area.Width < LargeIcon ? NarrowRim : WideRim;
        for (var i = 0; i < RimCopies; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / RimCopies);
            DrawSilhouette(canvas, picture, area, paper, right: rimWidth * cosine, down: rimWidth * sine);
        }

        canvas.DrawImage(picture, area, smooth); // the icon itself, in front of its shadow and rim
    }

    /// <summary>Paints the icon into an image, because it is drawn many times.</summary>
    SKImage PaintAlone(SKRect area, float scale)
    {
        var size = new SKImageInfo((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale));
        using var surface = SKSurface.Create(size);
        icon.Paint(surface.Canvas, SKRect.Create(size.Width, size.Height));
        return surface.Snapshot();
    }

    /// <summary>Draws the shape of the icon in a single colour.</summary>
    /// <param name="right">with <paramref name="down"/>: how far the silhouette is shifted</param>
    static void DrawSilhouette(
        SKCanvas canvas, SKImage picture, SKRect area, Colour colour, float right, float down, SKImageFilter? filter = null)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint, ImageFilter = filter };
        area.Offset(right, down);
        canvas.DrawImage(picture, area, smooth, paint);
    }
}
