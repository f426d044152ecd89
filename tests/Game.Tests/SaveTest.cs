namespace Game.Tests;

/// <summary>A test on a data folder and a clock of its own, in which the game can be ended and started again.</summary>
public abstract class SaveTest : StageTest
{
    readonly Func<DateTime> realClock = WallClock.Source;
    readonly string usualFolder = DataFolder.Path;
    readonly string home = Directory.CreateTempSubdirectory("game-test-").FullName;
    int folders;

    protected SaveTest()
    {
        WallClock.Source = () => Now;
        Restart(from: null);
    }

    protected DateTime Now { get; set; } = new(2023, 6, 1, 12, 0, 0);

    protected static SaveStore Store => SaveStore.Instance;
    protected static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    public override void Dispose()
    {
        base.Dispose();
        FinishWriting();
        WallClock.Source = realClock;
        DataFolder.Path = usualFolder;
        SaveStore.Instance = new();
        PlayerDataRegistry.Clear();
        Directory.Delete(home, recursive: true);
    }

    /// <summary>The game was killed and starts again: all that is left is in the data folder.</summary>
    protected void Restart() => Restart(DataFolder.Path);

    protected void Restart(string? from)
    {
        FinishWriting();
        Stage.Clear();
        var folder = NewFolder();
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

    /// <summary>The data folder as it is at this moment.</summary>
    protected string CopyOfDataFolder()
    {
        var copy = NewFolder();
        CopyFolder(DataFolder.Path, copy);
        return copy;
    }

    /// <summary>Another program holds the file under which this one would write the new text.</summary>
    protected static IDisposable Hold(string file)
    {
        FinishWriting();
        return File.Open(Path.ChangeExtension(file, ".tmp"), FileMode.Create, FileAccess.Write, FileShare.None);
    }

    /// <summary>Real time passes, on the clock of the frames and on the wall.</summary>
    protected void Pass(double seconds)
    {
        Now = Now.AddSeconds(seconds);
        Stage.Frame(seconds);
        FinishWriting();
    }

    /// <summary>What is written beside the frames is on the disk afterwards.</summary>
    internal static void FinishWriting()
    {
        Store.FileSlot.FinishWriting();
        Preferences.FinishWriting();
    }

    string NewFolder() => Path.Combine(home, $"{folders++}");

    static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        Directory.CreateDirectory(to);
    }
}
