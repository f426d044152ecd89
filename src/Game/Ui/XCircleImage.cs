using SkiaSharp;

namespace Game.Ui;

/// <summary>A picture of a plain disc, as wide as its rectangle.</summary>
public sealed class XCircleImage : Image
{
    static readonly Disc disc = new();

    public XCircleImage() => Sprite = disc;

    sealed class Disc : Sprite
    {
        public override Vector2 Size => new(100);

        public override void Paint(SKCanvas canvas, SKRect area)
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            canvas.DrawCircle(area.MidX, area.MidY, Math.Max(area.Width, area.Height) / 2, paint);
        }
    }
}
