namespace Game.Tests;

/// <summary>A test on an empty stage, whose clock moves only when the test says so, and whose luck is the same in every run.</summary>
public abstract class StageTest : WatchableTest
{
    static StageTest() => Content.GameContent.Register();

    /// <summary>What the log has complained about so far.</summary>
    protected List<string> Errors { get; } = [];

    protected StageTest()
    {
        Log.Written += KeepErrors;
        Luck.Source = new Random(1);
        Stage.Clear();
        XLoadingMgr.Init();
    }

    public override void Dispose()
    {
        base.Dispose();
        Log.Written -= KeepErrors;
    }

    void KeepErrors(LogEntry entry)
    {
        if (entry.Kind > LogKind.Warning) Errors.Add(entry.Message + entry.Stack);
    }

    protected static void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++) Stage.Frame(1.0 / 60);
    }

    protected static void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds * 60));

    /// <summary>Frames pass until something has come from outside the game, as late as it may be.</summary>
    protected static void WaitFor(Func<bool> hasCome) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Frames();
        return hasCome();
    }, TimeSpan.FromMinutes(1)));

    protected static void LoadScene(string name)
    {
        Scenes.Load(name);
        Frames();
    }
}
