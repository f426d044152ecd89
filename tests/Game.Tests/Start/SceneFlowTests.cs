namespace Game.Tests.Start;

/// <summary>Tests scene changes between the village and trips, each hidden by a curtain that closes and opens again.</summary>
public sealed class SceneFlowTests : StageTest
{
    readonly List<string> calls = [];

    /// <summary>Replaces the real scenes with empty ones, and opens the village.</summary>
    public SceneFlowTests()
    {
        string[] scenes = [XGameConsts.TransitionScene, XGameConsts.VillageScene, "trip", "other trip"];
        foreach (var name in scenes) Scenes.Register(name, () => new SceneObject(name));
        XSceneLoader.SetTransitionScene(XGameConsts.TransitionScene);
        XMainGameNew.Instance.BackToVillage();
        Seconds(2);
    }

    public override void Dispose()
    {
        base.Dispose();
        Content.GameContent.Register();
    }

    static XMainGameNew Game => XMainGameNew.Instance;

    /// <summary>Returns a callback that adds its name to <see cref="calls"/>.</summary>
    Action Callback(string name) => () => calls.Add(name);

    [Fact]
    public void FirstScene_OpensWithoutACurtain()
    {
        Stage.Clear();
        XSceneLoader.SetTransitionScene(XGameConsts.TransitionScene);
        Game.BackToVillage(Callback("village"));
        Frames(3);
        Assert.Equal(["village"], calls);
        Assert.Null(Stage.Find<XCutSceneUi>()); // the curtain
    }

    [Fact]
    public void SceneChangesBehindTheCurtain_WithoutTheOldSpeedAndDelayedCalls()
    {
        XUpdate.SetTimeScale(3);
        XLater.Delay(Callback("delayed call of the village"), 6);
        Game.LoadGame("trip", onLoaded: Callback("loaded"), onUiReady: Callback("ready"));

        // the curtain needs a second to close
        Seconds(0.9);
        Assert.Equal(XGameConsts.VillageScene, Scenes.Current);
        Assert.Empty(calls);

        Seconds(0.2);
        Assert.Equal("trip", Game.CurrentScene);
        Assert.Equal(["loaded"], calls);
        Assert.Equal(1, Time.Scale);
        Assert.True(XLoadingMgr.IsShowing); // blocks taps

        Seconds(3);
        Assert.Equal(["loaded", "ready"], calls);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.Null(Stage.Find<XCutSceneUi>()); // the curtain
    }

    [Fact]
    public void DuringASceneChange_OtherTripsAreIgnoredButTheReturnToTheVillageIsNot()
    {
        Game.LoadGame("trip", Callback("trip"));
        Game.LoadGame("other trip", Callback("other trip")); // ignored
        Seconds(0.5);
        Game.BackToVillage(Callback("village"));
        Game.BackToVillage(Callback("village")); // ignored: the return has already begun
        Seconds(5);

        Assert.Equal(["trip", "village"], calls);
        Assert.Equal(XGameConsts.VillageScene, Scenes.Current);
        Assert.False(XLoadingMgr.IsShowing); // taps are no longer blocked
    }

    [Fact]
    public void UnknownScene_IsIgnored()
    {
        Game.LoadGame("unknown scene", Callback("unknown scene"));
        Assert.False(XLoadingMgr.IsShowing); // no scene change has begun, which would block taps

        Game.LoadGame("trip", Callback("trip"));
        Seconds(3);
        Assert.Equal(["trip"], calls);
    }

    /// <summary>A return that is left waiting would end the next trip as soon as it begins.</summary>
    [Fact]
    public void TripThatCannotLoadBehindItsCurtain_LeavesNoReturnWaiting()
    {
        Game.LoadGame("trip");
        Game.BackToVillage();
        Seconds(0.5);
        Scenes.IsPainted = false; // keeps the loader busy with another scene while the curtain closes
        XSceneLoader.Load("other trip");
        Seconds(2);
        Scenes.IsPainted = true;
        Seconds(1);
        Assert.Null(Stage.Find<XCutSceneUi>()); // the curtain

        Game.LoadGame("trip");
        Seconds(3);
        Assert.Equal("trip", Scenes.Current);
    }

    /// <summary>Changes scenes while panels open, the window loses its focus or is minimised, and the player taps anywhere.</summary>
    [Fact]
    public void TwoHundredRandomSceneChanges_DoNotBlockTheGame()
    {
        var random = new Random(7);
        string[] names = ["trip", "other trip", "unknown scene"];
        for (var i = 0; i < 200; i++)
        {
            if (IsOneIn(3)) Game.BackToVillage();
            else Game.LoadGame(names[random.Next(3)], focus: IsOneIn(2) ? new SceneObject("house") : null);
            if (IsOneIn(4)) new SceneObject("panel").Add<XDialog>().DialogName = "panel";
            if (IsOneIn(4)) Stage.SetFocus(IsOneIn(2));
            if (IsOneIn(4)) Stage.SetPaused(IsOneIn(2));
            Pointer.Report(new(random.Next(Screen.Width), random.Next(Screen.Height)), isHeld: IsOneIn(2));
            Seconds(random.NextDouble() * 2);
        }

        // the last scene change ends, and another one is possible
        Seconds(6);
        Assert.False(XLoadingMgr.IsShowing); // taps are not blocked
        Assert.Null(Stage.Find<XCutSceneUi>()); // the curtain

        Game.LoadGame("trip", Callback("trip"));
        Seconds(3);
        Assert.Equal(["trip"], calls);

        bool IsOneIn(int count) => random.Next(count) == 0;
    }

    [Theory]
    [InlineData(Curtain.Open, 1.1)]
    [InlineData(Curtain.CloseIris, 1.05)]
    [InlineData(Curtain.CloseFade, 1.0)]
    public void Curtains_TakeTheirTimeEvenWhileTheGameIsPaused(Curtain type, double seconds)
    {
        XUpdate.Pause();
        XCutSceneUi.Show(type, onDone: _ => calls.Add("done"));
        Seconds(seconds - 0.05);
        Assert.Empty(calls);
        Seconds(0.15);
        Assert.Equal(["done"], calls);
    }

    /// <summary>A timer creates the curtain in the middle of a frame. That frame is still drawn.</summary>
    [Theory]
    [InlineData(Curtain.CloseFade)]
    [InlineData(Curtain.CloseIris)]
    public void ClosingCurtainThatATimerStarts_IsTransparentInItsFirstFrame(Curtain type)
    {
        XLater.Delay(() => XCutSceneUi.Show(type), 0);
        Frames();
        var picture = Stage.Find<CutSceneUi>()!.Object.Children[^1]; // covers the screen when the curtain is closed
        var sky = picture.GetInChildren<Image>()!;
        Assert.Equal(0, sky.Colour.A);
    }
}
