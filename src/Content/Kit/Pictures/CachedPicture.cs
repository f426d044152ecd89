using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Caches a picture that is slow to paint and appears in several other pictures, such as the pieces of a puzzle.</summary>
public sealed class CachedPicture(Sprite picture) : Sprite
{
    /// <summary>Weak, because the picture is only needed until the pictures that contain it are painted: the window caches those.</summary>
    readonly WeakReference<SKImage?> cache = new(null);

    public override Vector2 Size => picture.Size;
    public override bool TakesLong => !cache.TryGetTarget(out _);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var scale = canvas.TotalMatrix.ScaleX;
        var pixels = new SKSizeI((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale));
        if (!cache.TryGetTarget(out var image) || image.Info.Size != pixels)
        {
            image = PaintAlone(area, pixels);
            cache.SetTarget(image);
        }
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    SKImage PaintAlone(SKRect area, SKSizeI pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
        surface.Canvas.Scale(pixels.Width / area.Width, pixels.Height / area.Height);
        picture.Paint(surface.Canvas, SKRect.Create(area.Width, area.Height));
        return surface.Snapshot();
    }
}
