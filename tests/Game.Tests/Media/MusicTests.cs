namespace Game.Tests.Media;

public sealed class MusicTests : StageTest
{
    const float ClipSeconds = 60;

    readonly AudioClip clip = new("tune", ClipSeconds, () => []);

    /// <summary>Clip lengths that were passed to the start callbacks.</summary>
    readonly List<float> startedLengths = [];

    public override void Dispose()
    {
        XMusic.PauseCount = 0;
        base.Dispose();
    }

    static bool IsPlaying => Stage.Find("music")!.Get<AudioSource>()!.IsPlaying;

    [Fact]
    public void StartCallbackOfReplacedMusic_NeverRuns()
    {
        XMusic.Play(clip, volume: 1, loop: true, _ => Assert.Fail("This music was replaced."));
        XMusic.Play(clip, volume: 1, loop: true, startedLengths.Add);
        Frames(5);
        Assert.Equal([ClipSeconds], startedLengths);
    }

    [Fact]
    public void PausedMusic_ContinuesWhereItStopped()
    {
        XMusic.Play(clip, volume: 1, loop: true);
        Frames(30);

        // a pause of five seconds
        XMusic.PauseCount = 1;
        Frames(2);
        var pausedAt = XMusic.GetTime();
        Seconds(5);
        Assert.False(IsPlaying);
        Assert.Equal(pausedAt, XMusic.GetTime());

        // the end of the pause
        XMusic.PauseCount = 0;
        Frames(2);
        Assert.True(IsPlaying);
        Assert.InRange(XMusic.GetTime(), pausedAt, pausedAt + 0.1f);
    }

    [Fact]
    public void MusicThatIgnoresTheTimeScale_PlaysOnWhileTheGameIsPaused()
    {
        XMusic.Play(clip, volume: 1, loop: true);
        XMusic.SetIgnoreTimeScale(true);
        Frames(2);
        XUpdate.Pause();
        var pausedAt = XMusic.GetTime();
        Seconds(1);
        Assert.Equal(pausedAt + 1, XMusic.GetTime(), 0.01f);
        XUpdate.Resume();
    }

    [Fact]
    public void PlayHeld_PausesTheMusicAtItsBeginning()
    {
        XMusic.PlayHeld(clip, volume: 0.5f, loop: false, startedLengths.Add);
        Frames(20);
        Assert.Equal([ClipSeconds], startedLengths);
        Assert.Equal(0, XMusic.GetTime());
        Assert.False(IsPlaying);
    }

    [Fact]
    public void StopBeforeAnyMusic_CreatesNoMusicObject()
    {
        XMusic.Stop();
        Assert.Null(Stage.Find("music"));
    }

    [Fact]
    public void LoadRes_AnswersInALaterFrame_WithNullForAMissingClip()
    {
        var answers = new List<AudioClip?>();
        Resources.Register("here", () => clip);
        XAudioLoader.LoadRes("here", answers.Add);
        XAudioLoader.LoadRes("nowhere", answers.Add);
        Assert.Empty(answers);

        Frames(3);
        Assert.Equal(2, answers.Count);
        Assert.Contains(clip, answers);
        Assert.Contains(null, answers);
        Assert.Null(Stage.Find("XAudioLoader")); // the loaders have destroyed themselves
    }

    [Fact]
    public void BatchWithAnUnknownType_FailsOnceAsAWhole()
    {
        var failures = 0;
        XAudioLoader.Load(
            new() { ["nowhere"] = "res", ["x"] = "ogg" }, // the type of each clip; "ogg" is unknown
            _ => Assert.Fail("One of the types is unknown."),
            fail: () => failures++);
        Frames(3);
        Assert.Equal(1, failures);
        Assert.Null(Stage.Find("XAudioLoader")); // the loader has destroyed itself
    }
}
