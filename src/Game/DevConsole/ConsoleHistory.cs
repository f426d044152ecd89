namespace Game.DevConsole;

/// <summary>The commands typed so far, each once, the newest last. They belong to the developer, not to a saved game.</summary>
sealed class ConsoleHistory
{
    const string Key = "histroy_list";

    readonly VersionedPrefs store = new(XGameConsts.SavePrefixVersion);
    readonly List<string> entries;

    public ConsoleHistory() => entries = store.GetList(Key);

    public IReadOnlyList<string> Entries => entries;

    public void Add(string command)
    {
        entries.Remove(command);
        entries.Add(command);
        Save();
    }

    public void Remove(string command)
    {
        entries.Remove(command);
        Save();
    }

    /// <summary>Only for now: what is stored stays until the next command.</summary>
    public void Clear() => entries.Clear();

    void Save()
    {
        store.SetList(Key, entries);
        Preferences.SaveInBackground();
    }
}
