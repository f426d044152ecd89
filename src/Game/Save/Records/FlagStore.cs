namespace Game.Save.Records;

/// <summary>
/// Named switches: what the tutorial and progress have opened, finds that come only once, and what the server allows. A
/// change lasts for this run, or for good when it is saved. Asking costs one look-up, so panels ask in every frame.
/// </summary>
public sealed class FlagStore
{
    public static FlagStore Instance { get; internal set; } = new();

    public Dictionary<string, int> Flags { get; } = []; // as saved: 0 = off, all else on

    public bool IsSet(string name)
    {
        if (!Flags.TryGetValue(name, out var value)) Flags[name] = value = SaveStore.Instance.GetInt(Key(name), 0);
        return value != 0;
    }

    public void Set(string name, bool save) => Switch(name, 1, save);
    public void Reset(string name, bool save) => Switch(name, 0, save);

    /// <summary>Fetches the saved switches before the first frame needs them.</summary>
    public void Read(IEnumerable<string> names)
    {
        foreach (var name in names) IsSet(name);
    }

    void Switch(string name, int value, bool save)
    {
        Flags[name] = value;
        if (save) SaveStore.Instance.SetInt(Key(name), value);
    }

    static string Key(string name) => XGameConsts.SavePrefix + name;
}
