using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// One to three stars in a row: quality for those who cannot tell its colours apart. Each number takes the same room.
/// </summary>
public sealed class Stars(int count) : Sprite
{
    const float Star = 100, Step = 0.86f * Star, Lift = 0.1f * Star;
    readonly Sprite star = PicturePaths.Icon("star");

    public override Vector2 Size => new(Star + 2 * Step, Star + Lift);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Height / Size.Y);
        for (var i = 0; i < count; i++)
            star.Paint(canvas, SKRect.Create((i + (3 - count) / 2f) * Step, count == 3 && i == 1 ? 0 : Lift, Star, Star));
        canvas.Restore();
    }
}
