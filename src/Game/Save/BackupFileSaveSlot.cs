using System.Security.Cryptography;
using System.Text;

namespace Game.Save;

/// <summary>
/// The copy in the folder "save_bak": one file for each key. It holds everything or nothing: after a failure it is emptied,
/// and a checksum of all files shows when one was lost or damaged, or when a flush was cut short. Without a checksum, as when
/// somebody changed the files by hand, it is used only if the other copy holds no game.
/// </summary>
public class BackupFileSaveSlot : SaveSlotBase
{
    const string Extension = ".sb";

    Task writing = Task.CompletedTask;

    public BackupFileSaveSlot()
    {
        Directory.CreateDirectory(Folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();
    }

    public string Folder { get; } = Path.Combine(DataFolder.Path, "save_bak");
    public override string Place => Folder;
    public override bool IsDamaged => File.Exists(ChecksumFile) && File.ReadAllText(ChecksumFile) != Checksum();

    protected override float FlushInterval => 300;

    string ChecksumFile => Path.Combine(Folder, "checksum");

    public override long GetSaveTime() => File.Exists(ChecksumFile) ? base.GetSaveTime() : 0;

    public override int ReadValue(string key, out string? value)
    {
        string? text = null;
        var result = Try("read", () => text = File.Exists(FileOf(key)) ? File.ReadAllText(FileOf(key)) : null);
        value = text;
        return result;
    }

    /// <summary>Most files hold their value already. They are left alone, because every write waits for the disk.</summary>
    public override int WriteValue(string key, string value) => Try("write", () =>
    {
        if (!File.Exists(FileOf(key)) || File.ReadAllText(FileOf(key)) != value) SafeFile.Write(FileOf(key), value);
    });

    public override int DeleteValue(string key) => Try("delete", () => File.Delete(FileOf(key)));

    protected override void DeleteAll() => Try("delete", () =>
    {
        foreach (var file in Directory.GetFiles(Folder, "*" + Extension).Prepend(ChecksumFile)) Try("delete", () => File.Delete(file));
    });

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

    /// <summary>Waits for the flush that may still run beside the game.</summary>
    internal void FinishWriting() => writing.Wait();

    int WriteFiles(Snapshot snapshot)
    {
        if (Try("write", () => Directory.CreateDirectory(Folder)) != 0) return -1;
        if (WriteValues(snapshot) == 0 && Try("write", () => SafeFile.Write(ChecksumFile, Checksum())) == 0) return 0;
        DeleteAll();
        return -1;
    }

    string Checksum()
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in Directory.GetFiles(Folder, "*" + Extension).Order(StringComparer.Ordinal))
        {
            sum.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(file)));
            sum.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    string FileOf(string key) => Path.Combine(Folder, key + Extension);

    /// <summary>Runs beside the game too, so what went wrong is logged in the next frame.</summary>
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
