namespace Game.Tests;

/// <summary>A test with its own clock and data folder, in which the game can be killed and started again.</summary>
public abstract class SaveTest : StageTest
{
    readonly Func<DateTime> realClock = WallClock.Source;
    readonly string originalDataFolder = DataFolder.Path;
    readonly string tempFolder = Directory.CreateTempSubdirectory("game-test-").FullName;
    int folderCount;

    protected SaveTest()
    {
        WallClock.Source = () => Now;
        Restart(from: null);
    }

    /// <summary>The time on the computer's clock.</summary>
    protected DateTime Now { get; set; } = new(2023, 6, 1, 12, 0, 0);

    protected static SaveStore Store => SaveStore.Instance;
    protected static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    public override void Dispose()
    {
        base.Dispose();
        FinishWriting();
        WallClock.Source = realClock;
        DataFolder.Path = originalDataFolder;
        SaveStore.Instance = new();
        PlayerDataRegistry.Clear();
        Directory.Delete(tempFolder, recursive: true);
    }

    /// <summary>Simulates that the game is killed and started again: it forgets everything that is not in the data folder.</summary>
    protected void Restart() => Restart(DataFolder.Path);

    /// <summary>Like <see cref="Restart()"/>, but with the files of another data folder. Null: without any files.</summary>
    protected void Restart(string? from)
    {
        FinishWriting();
        Stage.Clear();
        var folder = NewFolder(); // the preferences are only read again if the path of the data folder changes
        if (from != null) CopyFolder(from, folder);
        DataFolder.Path = folder;
        SaveStore.Instance = new();
        FlagStore.Instance = new();
        XGuide.Instance = new();
        RabbitEventConsts.GuideEnabled = 1;
        XTask.Instance = new();
        XRedPoint.Instance = new();
        EventTaskManager.Instance = new();
        PlayerDataRegistry.Clear();
    }

    /// <summary>Copies the data folder in its current state, and returns the path of the copy.</summary>
    protected string CopyOfDataFolder()
    {
        var copy = NewFolder();
        CopyFolder(DataFolder.Path, copy);
        return copy;
    }

    /// <summary>Makes every attempt to write a file fail until the result is disposed, as if another program had the file open.</summary>
    protected static IDisposable BlockWritesTo(string file)
    {
        FinishWriting();
        var temporaryFile = Path.ChangeExtension(file, ".tmp"); // the game writes this one first, see SafeFile
        return File.Open(temporaryFile, FileMode.Create, FileAccess.Write, FileShare.None);
    }

    /// <summary>Moves the computer's clock forward, and runs one long frame of the same duration.</summary>
    protected void PassTime(double seconds)
    {
        Now = Now.AddSeconds(seconds);
        Stage.Frame(seconds);
        FinishWriting();
    }

    /// <summary>Waits for all background writes to finish.</summary>
    internal static void FinishWriting()
    {
        Store.FileSlot.FinishWriting();
        Preferences.FinishWriting();
    }

    string NewFolder() => Path.Combine(tempFolder, $"{folderCount++}");

    static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        Directory.CreateDirectory(to); // in case there were no files
    }
}
