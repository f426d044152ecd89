using SkiaSharp;

namespace Content.Panels;

/// <summary>A sheet of one colour with a round window in a rim of wood.</summary>
sealed class Porthole(Colour colour) : Sprite
{
    public const float Side = 1000;
    public const float Radius = Opening + Rim;
    const float Opening = 420, Rim = 34;

    static readonly Colour wood = 0xE0A055, gleam = 0xFFE3B0;

    public override Vector2 Size => new(Side);

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / Side);
        using var sea = new SKPaint { Color = colour };
        canvas.DrawRect(-Side / 2, -Side / 2, Side, Side, sea);
        using var window = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.DrawCircle(0, 0, Opening, window);
        Ring(canvas, Opening + Rim / 2, Rim + 10, Colours.Ink);
        Ring(canvas, Opening + Rim / 2, Rim, wood);
        Ring(canvas, Opening + Rim - 8, 5, gleam);
        canvas.Restore();
    }

    static void Ring(SKCanvas canvas, float radius, float width, Colour colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour };
        canvas.DrawCircle(0, 0, radius, paint);
    }
}
