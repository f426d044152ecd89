namespace Game.DevConsole;

/// <summary>The commands typed so far, each once, the newest last. They belong to the developer, not to a saved game.</summary>
sealed class ConsoleHistory
{
    const string Key = XGameConsts.SavePrefix + "histroy_list", Separator = "|";

    readonly PackedList<string> entries = new();

    public ConsoleHistory()
    {
        entries.Parse(Preferences.GetString(Key), Separator);
        entries.Items.RemoveAll(command => command == "");
    }

    public IReadOnlyList<string> Entries => entries.Items;

    public void Add(string command)
    {
        entries.Items.Remove(command);
        entries.Items.Add(command);
        Save();
    }

    public void Remove(string command)
    {
        entries.Items.Remove(command);
        Save();
    }

    /// <summary>Only for now: what is stored stays until the next command.</summary>
    public void Clear() => entries.Items.Clear();

    void Save()
    {
        Preferences.SetString(Key, entries.Join(Separator));
        Preferences.SaveInBackground();
    }
}
