using SkiaSharp;

namespace Content.Panels;

/// <summary>
/// A single-coloured square with a round hole in its middle, which has a wooden rim. It shrinks to hide a change of scene.
/// </summary>
sealed class Porthole(Colour colour) : Sprite
{
    /// <summary>Side length of the square.</summary>
    public const float Side = 1000;

    /// <summary>Radius of the hole including its rim.</summary>
    public const float Radius = HoleRadius + RimWidth;

    const float HoleRadius = 420, RimWidth = 34;

    static readonly Colour wood = 0xE0A055, highlight = 0xFFE3B0;

    public override Vector2 Size => new(Side);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / Side);
        using var background = new SKPaint { Color = colour };
        canvas.DrawRect(-Side / 2, -Side / 2, Side, Side, background);
        using var eraser = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.DrawCircle(0, 0, HoleRadius, eraser);
        Ring.Paint(canvas, HoleRadius + RimWidth / 2, RimWidth + 10, Colours.Ink); // a dark line on both sides of the rim
        Ring.Paint(canvas, HoleRadius + RimWidth / 2, RimWidth, wood);
        Ring.Paint(canvas, HoleRadius + RimWidth - 8, 5, highlight);
        canvas.Restore();
    }
}
