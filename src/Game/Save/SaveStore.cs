using System.Diagnostics.CodeAnalysis;

namespace Game.Save;

/// <summary>
/// The saved state of the game: texts by key. The game works on a cache; two copies on the disk are written from it, each on
/// its own timer. A start reads the newer copy, and the other one when that is damaged.
/// </summary>
public sealed partial class SaveStore
{
    static SaveStore? instance;

    public static SaveStore Instance
    {
        get => instance ??= new();
        internal set => instance = value;
    }

    public SaveStore() => ReadSlot = PrefsSlot;

    /// <summary>All that was set or read in this run. A deleted key stays, without a value.</summary>
    public Dictionary<string, string?> Cache { get; } = [];

    [return: NotNullIfNotNull(nameof(fallback))]
    public string? GetString(string key, string? fallback = "")
    {
        if (Cache.TryGetValue(key, out var value)) return value ?? fallback;
        if (ReadSlot.ReadValue(key, out value) != 0 && isLoading) throw new IOException($"The saved \"{key}\" cannot be read.");
        if (value != null) Cache[key] = value;
        return value ?? fallback;
    }

    public void SetString(string key, string? value)
    {
        hasChanged |= !Cache.TryGetValue(key, out var old) || old != value;
        Cache[key] = value;
        PrefsSlot.CancelDeleteKey(key);
        FileSlot.CancelDeleteKey(key);
    }

    /// <summary>
    /// For what the rules save by themselves, because the player has bought, won or lost something: it is on the disk at once.
    /// </summary>
    public void SetRecord(string key, string text)
    {
        isUrgent |= Cache.GetValueOrDefault(key) != text;
        SetString(key, text);
    }

    public int GetInt(string key, int fallback = 0) => SavedText.TryReadInt(GetString(key)) ?? fallback;
    public void SetInt(string key, int value) => SetString(key, SavedText.Write(value));

    public long GetLong(string key, long fallback = 0) => SavedText.TryReadLong(GetString(key)) ?? fallback;
    public void SetLong(string key, long value) => SetString(key, SavedText.Write(value));

    /// <summary>None when nothing is saved under the key.</summary>
    public List<T>? GetList<T>(string key)
    {
        if (GetString(key, null) is not { } text) return null;
        var list = new PackedList<T>();
        list.Parse(text, "|");
        return list.Items;
    }

    public void SetList<T>(string key, List<T> list) => SetString(key, new PackedList<T>(list).Join("|"));

    /// <summary>None when nothing is saved under the key.</summary>
    public Dictionary<TKey, TValue>? GetDictionary<TKey, TValue>(string key) where TKey : notnull =>
        GetString(key, null) is { } text ? new PackedDictionary<TKey, TValue>(text).Entries : null;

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
