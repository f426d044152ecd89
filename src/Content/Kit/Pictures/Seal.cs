using SkiaSharp;

namespace Content.Kit.Pictures;

/// <summary>A worn stamp with one to four characters. Four characters are set in two lines.</summary>
/// <param name="colour">null: red</param>
public sealed class Seal(string text, Colour? colour = null) : Sprite
{
    /// <summary>Natural size of one character in canvas units. All other lengths in this class are multiples of it.</summary>
    public const float CharacterSize = 60;

    const float CornerRadius = 0.16f, FontSize = 0.72f;

    /// <summary>Distance from the edge of the stamp to the line inside it.</summary>
    const float LineMargin = 0.09f;
    const float LineWidth = 0.055f, LineCornerRadius = 0.09f;

    const int Holes = 46;
    static readonly Colour cream = 0xFFF3DA;

    bool HasTwoLines => text.Length == 4;

    public override Vector2 Size => CharacterSize * (text.Length switch
    {
        <= 2 => new Vector2(1.72f, 1.1f),
        4 => new Vector2(1.72f, 1.72f), // two lines of two
        _ => new Vector2(0.62f + 0.92f * text.Length, 1.1f), // one long line
    });

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(CharacterSize * area.Height / Size.Y); // from here on, 1 is the size of a character
        var half = Size / CharacterSize / 2;
        var plate = new SKRect(-half.X, -half.Y, half.X, half.Y);
        canvas.SaveLayer(); // so that the holes are cut only into the stamp, and not into what lies behind it
        PaintPlate(canvas, plate);
        PaintText(canvas);
        CutHoles(canvas, plate);
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>Paints the coloured plate, with a line along its edge.</summary>
    void PaintPlate(SKCanvas canvas, SKRect plate)
    {
        using var face = new SKPaint { IsAntialias = true, Color = colour ?? Colours.SealRed };
        using var line = new SKPaint { IsAntialias = true, Color = cream, Style = SKPaintStyle.Stroke, StrokeWidth = LineWidth };
        canvas.DrawRoundRect(plate, CornerRadius, CornerRadius, face);
        plate.Inflate(-LineMargin, -LineMargin);
        canvas.DrawRoundRect(plate, LineCornerRadius, LineCornerRadius, line);
    }

    void PaintText(SKCanvas canvas)
    {
        using var font = new SKFont(Fonts.Bold, FontSize) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = new SKPaint { IsAntialias = true, Color = cream };
        if (HasTwoLines)
        {
            const float firstBaseline = -0.1f;
            canvas.DrawText(text[..2], 0, firstBaseline, SKTextAlign.Center, font, paint);
            canvas.DrawText(text[2..], 0, firstBaseline + FontSize, SKTextAlign.Center, font, paint);
        }
        else
        {
            const float baseline = 0.265f;
            canvas.DrawText(text, 0, baseline, SKTextAlign.Center, font, paint);
        }
    }

    /// <summary>Makes the stamp look worn with small holes, half of them on its edge.</summary>
    void CutHoles(SKCanvas canvas, SKRect plate)
    {
        var random = new Random(text[0]); // seeded, so that the same text always has the same holes
        using var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        for (var i = 0; i < Holes; i++)
        {
            var x = plate.Left + plate.Width * random.NextSingle();
            var y = plate.Top + plate.Height * random.NextSingle();
            var isOnEdge = i % 2 == 0;
            var isOnSideEdge = i % 4 == 0; // half of those on the edge
            if (isOnSideEdge) x = random.Next(2) == 0 ? plate.Left : plate.Right;
            else if (isOnEdge) y = random.Next(2) == 0 ? plate.Top : plate.Bottom;

            // holes on the edge are twice as large
            var radius = isOnEdge ? 0.02f + 0.03f * random.NextSingle() : 0.01f + 0.015f * random.NextSingle();
            canvas.DrawCircle(x, y, radius, hole);
        }
    }
}
