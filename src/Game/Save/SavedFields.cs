namespace Game.Save;

/// <summary>
/// The text of a saved record: its fields in order, joined by "|". A field that is missing or is not what it should be is an
/// error, because it shows that this copy of the save is damaged and the other one is to be tried. Lists are lenient.
/// </summary>
public sealed class SavedFields
{
    const char Separator = '|';

    readonly string key;
    readonly string[] fields;
    int next;

    SavedFields(string key, string text) => (this.key, fields) = (key, text.Split(Separator));

    /// <summary>None when nothing is saved under the key.</summary>
    public static SavedFields? Read(string key) => SaveStore.Instance.GetString(key, "") is { Length: > 0 } text ? new(key, text) : null;

    public static void Write(string key, params object[] values) =>
        SaveStore.Instance.SetString(key, string.Join(Separator, values.Select(Pack)));

    public bool HasMore => next < fields.Length;

    public string Text() => HasMore ? fields[next++] : throw new FormatException($"The saved \"{key}\" ends after {fields.Length} fields.");
    public int Int() => Parse(SavedText.TryReadInt);
    public long Long() => Parse(SavedText.TryReadLong);
    public float Float() => Parse(SavedText.TryReadFloat);
    public List<T> List<T>() => new PackedList<T>(Text()).Items;

    public Dictionary<TKey, TValue> Dictionary<TKey, TValue>() where TKey : notnull =>
        new PackedDictionary<TKey, TValue>(keys: Text(), values: Text()).Entries;

    T Parse<T>(Func<string, T?> read) where T : struct =>
        read(Text()) ?? throw new FormatException($"Field {next} of the saved \"{key}\" is no number: \"{fields[next - 1]}\".");

    static string Pack(object value) => value switch
    {
        List<int> list => new PackedList<int>(list).Join(),
        List<string> list => new PackedList<string>(list).Join(),
        Dictionary<int, int> dictionary => new PackedDictionary<int, int>(dictionary).Pack(),
        Dictionary<string, float> dictionary => new PackedDictionary<string, float>(dictionary).Pack(),
        _ => SavedText.Write(value),
    };
}
