using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>Sunrise over a strip of sea. It hides the world and the HUD behind panels that celebrate something.</summary>
public sealed class Sunrise : Sprite
{
    public static readonly Sunrise Picture = new();

    const float SeaHeight = 150, WaveWidth = 180, WaveHeight = 26;

    public override Vector2 Size => Screen.Size;
    public override bool IsSoft => true; // saves time in a large window, and blurs only the foam a little

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var horizon = area.Bottom - SeaHeight;
        using var sky = Gradient(area.Top, horizon, 0x8ACBE4, 0xFFDDA6, 0xFFC873, 0xFBB060, 0xF79C58);
        canvas.DrawRect(area, sky);

        // a line of round waves that meet in sharp crests
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.Left, horizon);
        for (var x = area.Left; x < area.Right; x += WaveWidth)
            builder.QuadTo(x + WaveWidth / 2, horizon + 2 * WaveHeight, x + WaveWidth, horizon);
        using var waveLine = builder.Snapshot();

        // the sea, from that line down to the lower edge of the picture
        builder.LineTo(area.Right, area.Bottom);
        builder.LineTo(area.Left, area.Bottom);
        using var seaArea = builder.Detach();
        using var water = Gradient(horizon, area.Bottom, 0x7FE0DC, 0x2BB0CC);
        canvas.DrawPath(seaArea, water);

        // foam along the waves
        using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8, Color = Colours.White };
        canvas.DrawPath(waveLine, foam);
    }

    static SKPaint Gradient(float top, float bottom, params Colour[] colours) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(
            new(0, top), new(0, bottom), [.. colours.Select(colour => (SKColor)colour)], SKShaderTileMode.Clamp),
    };
}
