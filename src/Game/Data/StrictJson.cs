using System.Globalization;
using System.Text.Json;

namespace Game.Data;

/// <summary>Reads properties of a JSON object. Throws if a property is missing or has another type.</summary>
static class StrictJson
{
    public static string Text(this JsonElement json, string key) => json.GetProperty(key).AsText();

    public static string AsText(this JsonElement json)
    {
        if (json.ValueKind != JsonValueKind.String) throw new FormatException($"{json.GetRawText()} is no text.");
        return json.GetString()!;
    }

    /// <summary>Reads a whole number. It must be written without a decimal point: 1.0 throws.</summary>
    public static int Integer(this JsonElement json, string key) => json.GetProperty(key).GetInt32();

    /// <summary>Reads a number, which may also be written as a text: 1.5 or "1.5".</summary>
    public static float Number(this JsonElement json, string key)
    {
        var value = json.GetProperty(key);
        var text = value.ValueKind == JsonValueKind.Number ? value.GetRawText() : value.AsText();
        return float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
    }
}
