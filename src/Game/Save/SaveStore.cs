using System.Diagnostics.CodeAnalysis;

namespace Game.Save;

/// <summary>
/// The save of the game, as strings by key. The game reads and writes a cache, which is written to two copies on disk: the first one within
/// seconds, the second one every few minutes. The next start loads the newer copy, or the other one if that is damaged.
/// </summary>
public sealed partial class SaveStore
{
    const string ListSeparator = "|";

    static SaveStore? instance;

    public static SaveStore Instance
    {
        get => instance ??= new();
        internal set => instance = value;
    }

    public SaveStore() => ReadSlot = PrefsSlot;

    /// <summary>
    /// All values that have been set or read since the start. A deleted key stays in the cache as null, which later flushes write as an
    /// empty string.
    /// </summary>
    public Dictionary<string, string?> Cache { get; } = [];

    [return: NotNullIfNotNull(nameof(fallback))]
    public string? GetString(string key, string? fallback = "")
    {
        if (Cache.TryGetValue(key, out var cachedValue)) return cachedValue ?? fallback;
        var result = ReadSlot.ReadValue(key, out var savedValue);
        if (result != Done && isLoading) throw new IOException($"The saved \"{key}\" cannot be read."); // Load then tries the other copy
        if (savedValue != null) Cache[key] = savedValue;
        return savedValue ?? fallback;
    }

    public void SetString(string key, string? value)
    {
        var isUnchanged = Cache.TryGetValue(key, out var oldValue) && oldValue == value;
        if (!isUnchanged) hasChanged = true;
        Cache[key] = value;
        PrefsSlot.CancelDeleteKey(key);
        FileSlot.CancelDeleteKey(key);
    }

    /// <summary>
    /// Sets the text of a record. A change is written to disk without delay, because the player may have bought, won or lost something.
    /// </summary>
    public void SetRecord(string key, string text)
    {
        if (Cache.GetValueOrDefault(key) != text) isUrgent = true;
        SetString(key, text);
    }

    public int GetInt(string key, int fallback = 0) => SavedText.TryReadInt(GetString(key)) ?? fallback;
    public void SetInt(string key, int value) => SetString(key, SavedText.Write(value));

    public long GetLong(string key, long fallback = 0) => SavedText.TryReadLong(GetString(key)) ?? fallback;
    public void SetLong(string key, long value) => SetString(key, SavedText.Write(value));

    /// <summary>Returns null if nothing is saved under the key.</summary>
    public List<T>? GetList<T>(string key)
    {
        var text = GetString(key, null);
        if (text == null) return null;
        var list = new PackedList<T>();
        list.Parse(text, ListSeparator);
        return list.Items;
    }

    public void SetList<T>(string key, List<T> list) => SetString(key, new PackedList<T>(list).Join(ListSeparator));

    /// <summary>Returns null if nothing is saved under the key.</summary>
    public Dictionary<TKey, TValue>? GetDictionary<TKey, TValue>(string key) where TKey : notnull
    {
        var text = GetString(key, null);
        return text == null ? null : new PackedDictionary<TKey, TValue>(text).Entries;
    }

    public void SetDictionary<TKey, TValue>(string key, Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        SetString(key, new PackedDictionary<TKey, TValue>(dictionary).Pack());

    public void DeleteKey(string key)
    {
        if (Cache.ContainsKey(key)) Cache[key] = null;
        hasChanged = true;
        PrefsSlot.DeleteKey(key);
        FileSlot.DeleteKey(key);
    }
}
