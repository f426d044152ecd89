using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// One to three stars in a row, which show a quality even to colour-blind players. The picture has the same size for any number of stars.
/// </summary>
public sealed class Stars(int count) : Sprite
{
    /// <summary>Natural size of one star.</summary>
    public const float StarSize = 100;

    /// <summary>Distance between two stars, and how much higher the middle one of three stands.</summary>
    const float Step = 0.86f * StarSize, Lift = 0.1f * StarSize;

    readonly Sprite star = PicturePaths.Icon("star");

    public override Vector2 Size => new(StarSize + 2 * Step, StarSize + Lift);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Height / Size.Y);
        for (var i = 0; i < count; i++)
        {
            var left = (i + (3 - count) / 2f) * Step; // centres one or two stars
            var isRaised = count == 3 && i == 1;
            star.Paint(canvas, SKRect.Create(left, isRaised ? 0 : Lift, StarSize, StarSize));
        }
        canvas.Restore();
    }
}
