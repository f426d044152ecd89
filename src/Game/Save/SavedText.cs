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

    /// <summary>An item of a list. What is no whole number counts as 0; what is no float is an error.</summary>
    public static T ReadItem<T>(string item)
    {
        object value = item;
        if (typeof(T) == typeof(int)) value = TryReadInt(item) ?? 0;
        else if (typeof(T) == typeof(long)) value = TryReadLong(item) ?? 0L;
        else if (typeof(T) == typeof(float)) value = item == "" ? 0f : TryReadFloat(item) ?? throw new FormatException($"\"{item}\" is no number.");
        return (T)value;
    }

    public static int? TryReadInt(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    public static long? TryReadLong(string text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>A number too large for a float is refused, though parsing would make it infinite.</summary>
    public static float? TryReadFloat(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            && (!float.IsInfinity(number) || text.Contains("Infinity")) ? number : null;
}
