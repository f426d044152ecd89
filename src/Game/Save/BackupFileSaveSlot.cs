namespace Game.Save;

/// <summary>
/// The copy in the folder "save_bak": one file for each key. It is written less often, and whole or not at all: after a
/// failure nothing of it stays.
/// </summary>
public sealed class BackupFileSaveSlot : SaveSlotBase
{
    const string Extension = ".sb";

    Task writing = Task.CompletedTask;

    public BackupFileSaveSlot()
    {
        Directory.CreateDirectory(Folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();
    }

    public string Folder { get; } = Path.Combine(DataFolder.Path, "save_bak");

    protected override float FlushInterval => 300;

    public override int ReadValue(string key, out string? value)
    {
        string? text = null;
        var result = Try("read", () => text = File.Exists(FileOf(key)) ? File.ReadAllText(FileOf(key)) : null);
        value = text;
        return result;
    }

    /// <summary>A file that holds the value already is left alone: most of them do, and each write has to wait for the disk.</summary>
    public override int WriteValue(string key, string value) => Try("write", () =>
    {
        if (!File.Exists(FileOf(key)) || File.ReadAllText(FileOf(key)) != value) SafeFile.Write(FileOf(key), value);
    });

    public override int DeleteValue(string key) => Try("delete", () => File.Delete(FileOf(key)));

    protected override void DeleteAll()
    {
        foreach (var file in Directory.GetFiles(Folder, "*" + Extension)) Try("delete", () => File.Delete(file));
    }

    protected override int Write(Snapshot snapshot)
    {
        FinishWriting();
        return WriteFiles(snapshot);
    }

    protected override void WriteInBackground(Snapshot snapshot)
    {
        FinishWriting();
        writing = Task.Run(() => WriteFiles(snapshot));
    }

    /// <summary>Waits for a flush that is still running beside the game.</summary>
    internal void FinishWriting() => writing.Wait();

    int WriteFiles(Snapshot snapshot)
    {
        if (Try("write", () => Directory.CreateDirectory(Folder)) != 0) return -1;
        var result = WriteValues(snapshot);
        if (result != 0) DeleteAll();
        return result;
    }

    string FileOf(string key) => Path.Combine(Folder, key + Extension);

    static int Try(string action, Action work)
    {
        try
        {
            work();
            return 0;
        }
        catch (Exception exception)
        {
            MainThread.Post(() => Log.Error($"BakSave {action} error : {exception.Message}"));
            return -1;
        }
    }
}
