namespace Game.Tests.Start;

public sealed class SceneFlowTests : StageTest
{
    readonly List<string> calls = [];

    public SceneFlowTests()
    {
        foreach (var name in new[] { "empty", "maingame", "trip", "other trip" }) Scenes.Register(name, () => new SceneObject(name));
        XSceneLoader.SetTransitionScene("empty");
        XMainGameNew.Instance.BackToVillage(() => calls.Add("village"));
        Seconds(2);
        calls.Clear();
    }

    public override void Dispose()
    {
        base.Dispose();
        Content.GameContent.Register();
    }

    static XMainGameNew Game => XMainGameNew.Instance;

    Action Note(string what) => () => calls.Add(what);

    [Fact]
    public void TheFirstSceneComesWithoutACurtain()
    {
        Stage.Clear();
        XSceneLoader.SetTransitionScene("empty");
        Game.BackToVillage(Note("village"));
        Frames(3);
        Assert.Equal(["village"], calls);
        Assert.Null(Stage.Find<XCutSceneUi>());
    }

    [Fact]
    public void TheCurtainClosesOpensAndLeavesNothingBlocked()
    {
        XUpdate.SetTimeScale(3);
        XLater.Delay(Note("a call of the old scene"), 6);
        Game.LoadGame("trip", Note("loaded"), Note("ready"));
        Seconds(0.9);
        Assert.Equal("maingame", Scenes.Current);
        Assert.Empty(calls);
        Seconds(0.2);
        Assert.Equal("trip", Game.CurrentScene);
        Assert.Equal(["loaded"], calls);
        Assert.Equal(1, Time.Scale);
        Assert.True(XLoadingMgr.IsShowing);
        Seconds(3);
        Assert.Equal(["loaded", "ready"], calls);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.Null(Stage.Find<XCutSceneUi>());
    }

    [Fact]
    public void RequestsOnTheWayAreIgnored_ButATripMaySendThePlayerBack()
    {
        Game.LoadGame("trip", Note("trip"));
        Game.LoadGame("other trip", Note("other trip"));
        Seconds(0.5);
        Game.BackToVillage(Note("village"));
        Game.BackToVillage(Note("village"));
        Seconds(5);
        Assert.Equal(["trip", "village"], calls);
        Assert.Equal("maingame", Scenes.Current);
        Assert.False(XLoadingMgr.IsShowing);
    }

    [Fact]
    public void AnUnknownSceneChangesNothing()
    {
        Game.LoadGame("nowhere", Note("nowhere"));
        Assert.False(XLoadingMgr.IsShowing);
        Game.LoadGame("trip", Note("trip"));
        Seconds(3);
        Assert.Equal(["trip"], calls);
    }

    [Fact]
    public void TwoHundredChangesInARowLeaveALivingGame()
    {
        var random = new Random(7);
        string[] names = ["trip", "other trip", "nowhere"];
        for (var i = 0; i < 200; i++)
        {
            if (random.Next(3) == 0) Game.BackToVillage();
            else Game.LoadGame(names[random.Next(3)], focus: random.Next(2) == 0 ? new SceneObject("house") : null);
            if (random.Next(4) == 0) new SceneObject("panel").Add<XDialog>().DialogName = "panel";
            if (random.Next(4) == 0) Stage.SetFocus(random.Next(2) == 0);
            if (random.Next(4) == 0) Stage.SetPaused(random.Next(2) == 0);
            Pointer.Report(new(random.Next(Screen.Width), random.Next(Screen.Height)), isHeld: random.Next(2) == 0);
            Seconds(random.NextDouble() * 2);
        }
        Seconds(6);
        Assert.False(XLoadingMgr.IsShowing);
        Assert.Null(Stage.Find<XCutSceneUi>());
        Game.LoadGame("trip", Note("alive"));
        Seconds(3);
        Assert.Equal(["alive"], calls);
    }

    [Theory]
    [InlineData(Curtain.Open, 1.1)]
    [InlineData(Curtain.CloseIris, 1.05)]
    [InlineData(Curtain.CloseFade, 1.0)]
    public void CurtainsTakeTheirTime_WhateverTheSpeedOfTheGame(Curtain type, double seconds)
    {
        XUpdate.Pause();
        XCutSceneUi.Show(type, onDone: _ => calls.Add("done"));
        Seconds(seconds - 0.05);
        Assert.Empty(calls);
        Seconds(0.15);
        Assert.Equal(["done"], calls);
    }
}
