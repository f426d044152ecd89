using System.Text;

namespace Engine;

/// <summary>One letter of a text, with the style set by the tags around it.</summary>
internal readonly record struct Letter(Rune Rune, bool IsBold, Colour Colour);

/// <summary>Parses the tags <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;b&gt;</c>. Anything else in angle brackets is normal text.</summary>
internal static class TextMarkup
{
    const string ColourTag = "<color=#";

    public static List<Letter> Read(in TextLook look)
    {
        var text = look.Value;
        var isBold = look.IsBold;
        var letters = new List<Letter>(text.Length);
        var colours = new Stack<Colour>([look.Colour]); // of the open tags, the innermost on top
        var openBoldTags = 0;
        var index = 0;
        while (index < text.Length)
        {
            if (look.IsPlain || text[index] != '<') AddLetter();
            else if (TrySkipColourTag(out var colour)) colours.Push(colour);
            else if (colours.Count > 1 && TrySkip("</color>")) colours.Pop();
            else if (TrySkip("<b>")) openBoldTags++;
            else if (openBoldTags > 0 && TrySkip("</b>")) openBoldTags--;
            else AddLetter();
        }
        return letters;

        void AddLetter()
        {
            Rune.DecodeFromUtf16(text.AsSpan(index), out var rune, out var length);
            index += length;
            if (Rune.IsControl(rune) && rune.Value != '\n') return;
            letters.Add(new Letter(rune, isBold || openBoldTags > 0, colours.Peek()));
        }

        bool TrySkipColourTag(out Colour colour)
        {
            colour = default;
            var rest = text.AsSpan(index);
            if (!rest.StartsWith(ColourTag)) return false;
            var end = rest.IndexOf('>');
            if (end < 0) return false;
            var value = rest[(ColourTag.Length - 1)..end]; // including the #
            if (!Colour.TryParse(value, out colour)) return false;
            index += end + 1;
            return true;
        }

        bool TrySkip(string tag)
        {
            if (!text.AsSpan(index).StartsWith(tag)) return false;
            index += tag.Length;
            return true;
        }
    }
}
