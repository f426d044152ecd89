using System.Runtime.CompilerServices;

namespace Game.Core;

/// <summary>Keys that are put together from their parts again and again: each of them is made only once.</summary>
static class KeyText
{
    static readonly HashSet<string> known = [];
    static readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> byLetters = known.GetAlternateLookup<ReadOnlySpan<char>>();

    public static string Of(ref DefaultInterpolatedStringHandler text)
    {
        if (!byLetters.TryGetValue(text.Text, out var key)) known.Add(key = text.ToString());
        text.Clear();
        return key;
    }
}
