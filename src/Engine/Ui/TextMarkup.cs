using System.Text;

namespace Engine;

/// <summary>One letter with the look that the tags around it give.</summary>
internal readonly record struct Letter(Rune Rune, bool IsBold, Colour Colour);

/// <summary>Reads <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;b&gt;</c>. Whatever else stands in brackets is text.</summary>
internal static class TextMarkup
{
    const string ColourTag = "<color=#";

    public static List<Letter> Read(in TextLook look)
    {
        var (text, isBold) = (look.Value, look.IsBold);
        var letters = new List<Letter>(text.Length);
        var colours = new Stack<Colour>([look.Colour]);
        var boldTags = 0;
        for (var i = 0; i < text.Length;)
        {
            var rest = text.AsSpan(i);
            if (look.IsPlain || rest[0] != '<') Take(rest);
            else if (rest.StartsWith(ColourTag) && rest.IndexOf('>') is var end and > 0 && Colour.TryParse(rest[(ColourTag.Length - 1)..end], out var inner))
            {
                colours.Push(inner);
                i += end + 1;
            }
            else if (colours.Count > 1 && Skip("</color>")) colours.Pop();
            else if (Skip("<b>")) boldTags++;
            else if (boldTags > 0 && Skip("</b>")) boldTags--;
            else Take(rest);

            void Take(ReadOnlySpan<char> unread)
            {
                Rune.DecodeFromUtf16(unread, out var rune, out var length);
                if (!Rune.IsControl(rune) || rune.Value == '\n') letters.Add(new Letter(rune, isBold || boldTags > 0, colours.Peek()));
                i += length;
            }

            bool Skip(string tag)
            {
                if (!text.AsSpan(i).StartsWith(tag)) return false;
                i += tag.Length;
                return true;
            }
        }
        return letters;
    }
}
