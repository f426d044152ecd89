using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>
/// Characters stamped with a worn seal. Up to three stand side by side, four in two lines. All measures are shares of
/// the size of one character.
/// </summary>
public sealed class Seal(string text, Colour? colour = null) : Sprite
{
    /// <summary>The natural size of one character.</summary>
    public const float CharacterSize = 60;

    const float Corner = 0.16f, Margin = 0.09f, Line = 0.055f, FontSize = 0.72f;
    const int Holes = 46;
    static readonly Colour cream = 0xFFF3DA;

    bool HasTwoLines => text.Length == 4;

    public override Vector2 Size => CharacterSize * (text.Length switch
    {
        <= 2 => new Vector2(1.72f, 1.1f),
        4 => new Vector2(1.72f, 1.72f),
        _ => new Vector2(0.62f + 0.92f * text.Length, 1.1f),
    });

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(CharacterSize * area.Height / Size.Y);
        var half = Size / CharacterSize / 2;
        var plate = new SKRect(-half.X, -half.Y, half.X, half.Y);
        canvas.SaveLayer();
        PaintPlate(canvas, plate);
        PaintText(canvas);
        WearOff(canvas, plate);
        canvas.Restore();
        canvas.Restore();
    }

    void PaintPlate(SKCanvas canvas, SKRect plate)
    {
        using var face = new SKPaint { IsAntialias = true, Color = colour ?? Colours.SealRed };
        using var line = new SKPaint { IsAntialias = true, Color = cream, Style = SKPaintStyle.Stroke, StrokeWidth = Line };
        canvas.DrawRoundRect(plate, Corner, Corner, face);
        plate.Inflate(-Margin, -Margin);
        canvas.DrawRoundRect(plate, Margin, Margin, line);
    }

    void PaintText(SKCanvas canvas)
    {
        using var font = new SKFont(Fonts.Bold, FontSize) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = new SKPaint { IsAntialias = true, Color = cream };
        if (HasTwoLines)
        {
            canvas.DrawText(text[..2], 0, -0.1f, SKTextAlign.Center, font, paint);
            canvas.DrawText(text[2..], 0, -0.1f + FontSize, SKTextAlign.Center, font, paint);
        }
        else canvas.DrawText(text, 0, 0.265f, SKTextAlign.Center, font, paint);
    }

    /// <summary>Small holes, half of them on the rim. The same text is always worn in the same places.</summary>
    void WearOff(SKCanvas canvas, SKRect plate)
    {
        var random = new Random(text[0]);
        using var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        for (var i = 0; i < Holes; i++)
        {
            var x = plate.Left + plate.Width * random.NextSingle();
            var y = plate.Top + plate.Height * random.NextSingle();
            var isOnRim = i % 2 == 0;
            if (isOnRim && i % 4 == 0) x = random.Next(2) == 0 ? plate.Left : plate.Right;
            else if (isOnRim) y = random.Next(2) == 0 ? plate.Top : plate.Bottom;
            canvas.DrawCircle(x, y, isOnRim ? 0.02f + 0.03f * random.NextSingle() : 0.01f + 0.015f * random.NextSingle(), hole);
        }
    }
}
