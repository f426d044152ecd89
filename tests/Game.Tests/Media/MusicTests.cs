namespace Game.Tests.Media;

public sealed class MusicTests : StageTest
{
    readonly AudioClip tune = new("tune", 60, () => []);
    readonly List<float> started = [];

    public override void Dispose()
    {
        XMusic.PauseCount = 0;
        base.Dispose();
    }

    static bool IsPlaying => Stage.Find("music")!.Get<AudioSource>()!.IsPlaying;

    [Fact]
    public void OnlyTheLastStartIsReported()
    {
        XMusic.Play(tune, 1, loop: true, _ => Assert.Fail("This one was replaced."));
        XMusic.Play(tune, 1, loop: true, started.Add);
        Frames(5);
        Assert.Equal([60f], started);
    }

    [Fact]
    public void HeldMusicGoesOnWhereItWas()
    {
        XMusic.Play(tune, 1, loop: true);
        Frames(30);
        XMusic.PauseCount = 1;
        Frames(2);
        var time = XMusic.GetTime();
        Seconds(5);
        Assert.False(IsPlaying);
        Assert.Equal(time, XMusic.GetTime());
        XMusic.PauseCount = 0;
        Frames(2);
        Assert.True(IsPlaying);
        Assert.InRange(XMusic.GetTime(), time, time + 0.1f);
    }

    [Fact]
    public void MusicThatIgnoresTheGamesSpeedPlaysOnInAPause()
    {
        XMusic.Play(tune, 1, loop: true);
        XMusic.SetIgnoreTimeScale(true);
        Frames(2);
        XUpdate.Pause();
        var time = XMusic.GetTime();
        Frames(60);
        Assert.Equal(time + 1, XMusic.GetTime(), 0.01f);
        XUpdate.Resume();
    }

    [Fact]
    public void PreparedMusicWaitsAtItsBeginning()
    {
        XMusic.PlayHeld(tune, 0.5f, loop: false, started.Add);
        Frames(20);
        Assert.Equal([60f], started);
        Assert.Equal((0f, false), (XMusic.GetTime(), IsPlaying));
    }

    [Fact]
    public void StoppingBeforeAnyMusicMakesNothing()
    {
        XMusic.Stop();
        Assert.Null(Stage.Find("music"));
    }

    [Fact]
    public void TheLoaderAnswersLater_AlsoWithNone()
    {
        var answers = new List<AudioClip?>();
        Resources.Register("here", () => tune);
        XAudioLoader.LoadRes("here", answers.Add);
        XAudioLoader.LoadRes("nowhere", answers.Add);
        Assert.Empty(answers);
        Frames(3);
        Assert.Equal(2, answers.Count);
        Assert.Contains(tune, answers);
        Assert.Contains(null, answers);
        Assert.Null(Stage.Find("XAudioLoader"));
    }

    [Fact]
    public void ABatchWithAnUnknownKindFailsAsAWhole()
    {
        var failures = 0;
        XAudioLoader.Load(new() { ["nowhere"] = "res", ["x"] = "ogg" }, _ => Assert.Fail("It failed."), () => failures++);
        Frames(3);
        Assert.Equal(1, failures);
        Assert.Null(Stage.Find("XAudioLoader"));
    }
}
