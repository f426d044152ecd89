using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Everything that decides where the letters of a text stand and how they look.</summary>
internal readonly record struct TextLook(
    string Value, bool IsPlain, float FontSize, bool IsBold, Colour Colour, TextAlign Align, Colour Outline, float OutlineWidth, float Width);

/// <summary>
/// A text whose letters have their places. x counts from the edge or middle to which the lines are aligned, y from the
/// top downwards.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>A single letter on a line of its own looks lost.</summary>
    const int ShortestLastLine = 4;

    const float LineHeight = 1.4f, OutlineDrop = 0.05f, Tolerance = 0.5f;
    const string Closing = "，。！？、：；）》」』】”’…—,.!?:;)]}%", Opening = "（《「『【“‘([{", Ends = "。！？!?", Pauses = "，；,;";

    readonly TextLook look;
    readonly List<Letter> letters;
    readonly char[] characters;
    readonly float[] widths;
    readonly List<Line> lines = [];

    public TextLayout(TextLook look)
    {
        this.look = look;
        letters = TextMarkup.Read(look);
        characters = [.. letters.Select(letter => (char)letter.Rune.Value)];
        widths = [.. letters.Select(letter => letter.Rune.Value == '\n' ? 0 : Fonts.WidthOf(letter.Rune.Value, FontOf(letter)))];
        BreakLines();
        Size = new Vector2(lines.Max(line => line.Width), lines.Count * LineHeight * look.FontSize);
    }

    public Vector2 Size { get; }

    /// <summary>Without the air above the first and below the last line.</summary>
    public float LetterHeight => Size.Y - (LineHeight - 1) * look.FontSize;

    public int LetterCount => letters.Count;

    /// <summary>How far letters and outline can reach beyond the text's own size.</summary>
    public float Room => look.FontSize * (0.25f + (HasOutline ? look.OutlineWidth / 2 + OutlineDrop : 0));

    /// <summary>The left end of a line as wide as the whole text.</summary>
    public float Left => Start(Size.X);

    bool HasOutline => look.Outline.A > 0;

    /// <summary>Of the first letters, up to that many.</summary>
    public float WidthOf(int count) => widths[..count].Sum();

    public void Paint(SKCanvas canvas, int lettersShown)
    {
        var runs = PlaceLetters(Math.Min(lettersShown, letters.Count));
        if (HasOutline) PaintOutline(canvas, runs);
        foreach (var run in runs)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = run.Colour };
            canvas.DrawText(run.Blob, 0, 0, paint);
            run.Blob.Dispose();
        }
    }

    /// <summary>The outline is drawn opaque and faded as a whole, or neighbouring letters would darken each other.</summary>
    void PaintOutline(SKCanvas canvas, List<Run> runs)
    {
        using var fade = new SKPaint { Color = Colour.White.WithAlpha(look.Outline.A) };
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = look.Outline.WithAlpha(1),
            Style = SKPaintStyle.Stroke,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = look.OutlineWidth * look.FontSize,
        };
        canvas.SaveLayer(fade);
        foreach (var run in runs)
        {
            canvas.DrawText(run.Blob, 0, 0, paint);
            canvas.DrawText(run.Blob, 0, OutlineDrop * look.FontSize, paint);
        }
        canvas.Restore();
    }

    SKFont FontOf(Letter letter) => Fonts.For(letter.Rune.Value, look.FontSize, letter.IsBold);

    void BreakLines()
    {
        for (int first = 0, end; first <= letters.Count; first = end + 1)
        {
            end = Array.IndexOf(characters, '\n', first);
            if (end < 0) end = letters.Count;
            if (widths[first..end].Sum() <= look.Width + Tolerance) AddLine(first, end);
            else BreakParagraph(first, end);
        }
    }

    /// <summary>From the last letter back to the first: where a line that begins there should end.</summary>
    void BreakParagraph(int first, int end)
    {
        var best = new (float Flaws, int End)[end + 1];
        for (var i = end - 1; i >= first; i--)
        {
            best[i] = (float.MaxValue, i + 1); // a text that has no room yet gets a line for each letter
            var width = 0f;
            for (var next = i + 1; next <= end; next++)
            {
                width += widths[next - 1];
                if (width > look.Width + Tolerance && next > i + 1 && !IsSpace(next - 1)) break;
                var emptiness = 1 - width / look.Width;
                var flaws = best[next].Flaws + (next < end ? 6 * emptiness * emptiness : Math.Max(0, ShortestLastLine - (end - i)));
                if (flaws < best[i].Flaws) best[i] = (flaws, next);
            }
            if (i > first) best[i].Flaws += FlawsOfBreak(i);
        }
        for (; first < end; first = best[first].End) AddLine(first, best[first].End);
    }

    /// <summary>One more line is worse than any short one, and a torn word is worse still. A text reads best when its lines end with a sentence, or at least at a pause.</summary>
    float FlawsOfBreak(int place) =>
        (CanBreakBefore(place) ? 100 : 1000) + (Ends.Contains(characters[place - 1]) ? 0 : Pauses.Contains(characters[place - 1]) ? 1 : 3);

    /// <summary>Spaces at its end take no room.</summary>
    void AddLine(int first, int end)
    {
        var visibleEnd = end;
        while (visibleEnd > first && IsSpace(visibleEnd - 1)) visibleEnd--;
        lines.Add(new Line(first, end, widths[first..visibleEnd].Sum()));
    }

    /// <summary>A number stays with what it counts.</summary>
    bool CanBreakBefore(int i) =>
        !IsSpace(i) && !char.IsAsciiDigit(characters[i - 1]) && !Closing.Contains(characters[i]) && !Opening.Contains(characters[i - 1])
        && !(IsOfWord(i) && IsOfWord(i - 1)) && !Words.Spans(characters, i);

    bool IsSpace(int i) => letters[i].Rune.Value == ' ';

    bool IsOfWord(int i) => letters[i].Rune.Value is > ' ' and < 0x2000;

    float Start(float width) => look.Align switch { TextAlign.Left => 0, TextAlign.Center => -width / 2, _ => -width };

    /// <summary>Letters of one look at a time.</summary>
    List<Run> PlaceLetters(int count)
    {
        var runs = new List<Run>();
        var glyphs = new List<ushort>();
        var points = new List<SKPoint>();
        (SKFont? Font, Colour Colour) current = default;
        for (var row = 0; row < lines.Count; row++)
        {
            var x = Start(lines[row].Width);
            var baseline = ((row + 0.5f) * LineHeight + Fonts.BaselineBelowMiddle) * look.FontSize;
            for (var i = lines[row].First; i < Math.Min(lines[row].End, count); i++)
            {
                var letter = letters[i].Rune.Value;
                var font = FontOf(letters[i]);
                if ((font, letters[i].Colour) != current) EndRun();
                current = (font, letters[i].Colour);
                glyphs.Add(font.GetGlyph(letter));
                points.Add(new SKPoint(x + (widths[i] - Fonts.OwnWidthOf(letter, font)) / 2, baseline));
                x += widths[i];
            }
        }
        EndRun();
        return runs;

        void EndRun()
        {
            if (glyphs.Count == 0) return;
            using var builder = new SKTextBlobBuilder();
            builder.AddPositionedRun(glyphs.ToArray(), current.Font!, points.ToArray());
            runs.Add(new Run(builder.Build()!, current.Colour));
            glyphs.Clear();
            points.Clear();
        }
    }

    readonly record struct Line(int First, int End, float Width);
    readonly record struct Run(SKTextBlob Blob, Colour Colour);
}
