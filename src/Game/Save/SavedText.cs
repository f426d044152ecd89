using System.Globalization;

namespace Game.Save;

/// <summary>The one text form of each kind of value in the save.</summary>
static class SavedText
{
    public static string Write<T>(T value) => value switch
    {
        float number => (number == 0 ? 0f : number).ToString("G7", CultureInfo.InvariantCulture), // never "-0"
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value as string ?? "",
    };

    public static int? TryReadInt(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    public static long? TryReadLong(string text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>A number too large for a float is refused, though parsing would make it infinite.</summary>
    public static float? TryReadFloat(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            && (!float.IsInfinity(number) || text.Contains("Infinity")) ? number : null;
}
