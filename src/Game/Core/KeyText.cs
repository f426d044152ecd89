using System.Runtime.CompilerServices;

namespace Game.Core;

/// <summary>Caches keys built by string interpolation, such as "10001_2". Only a new key allocates a string.</summary>
static class KeyText
{
    static readonly HashSet<string> keys = [];
    static readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> keysBySpan = keys.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>Returns the cached key for an interpolated string.</summary>
    public static string Of(ref DefaultInterpolatedStringHandler text)
    {
        if (!keysBySpan.TryGetValue(text.Text, out var key))
        {
            key = text.ToString();
            keys.Add(key);
        }
        text.Clear(); // returns its buffer to the pool
        return key;
    }
}
