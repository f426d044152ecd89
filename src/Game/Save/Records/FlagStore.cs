namespace Game.Save.Records;

/// <summary>
/// Named on/off switches, most of them for features unlocked by the tutorial, the player's progress or the server. An unsaved change is
/// lost when the game ends.
/// </summary>
public sealed class FlagStore
{
    public static FlagStore Instance { get; internal set; } = new();

    public Dictionary<string, int> Flags { get; } = []; // 0 = off, anything else = on

    /// <summary>Whether the switch is on. Cheap enough to call every frame.</summary>
    public bool IsSet(string name)
    {
        if (!Flags.TryGetValue(name, out var value))
        {
            value = SaveStore.Instance.GetInt(Key(name));
            Flags[name] = value;
        }
        return value != 0;
    }

    public void Set(string name, bool save) => Switch(name, 1, save);
    public void Reset(string name, bool save) => Switch(name, 0, save);

    /// <summary>Loads saved switches into <see cref="Flags"/>, so that no frame has to wait for the disk.</summary>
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
