using System.Globalization;
using System.Text.Json;

namespace Game.Data;

/// <summary>Reads the members of an object and fails when one is missing or of another kind.</summary>
static class StrictJson
{
    public static string Text(this JsonElement json, string key) => json.GetProperty(key).AsText();

    public static string AsText(this JsonElement json) => json.ValueKind == JsonValueKind.String
        ? json.GetString()! : throw new FormatException($"{json.GetRawText()} is no text.");

    /// <summary>1.0 is none.</summary>
    public static int Integer(this JsonElement json, string key) => json.GetProperty(key).GetInt32();

    /// <summary>A number, or a text that holds one.</summary>
    public static float Number(this JsonElement json, string key) =>
        float.Parse(json.GetProperty(key) is { ValueKind: JsonValueKind.Number } number ? number.GetRawText() : json.Text(key),
            NumberStyles.Float, CultureInfo.InvariantCulture);
}
