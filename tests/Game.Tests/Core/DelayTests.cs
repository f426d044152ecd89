namespace Game.Tests.Core;

public sealed class DelayTests : StageTest
{
    readonly List<string> ran = [];

    Action Note(string what) => () => ran.Add(what);

    [Fact]
    public void DueCallsRunInTheOrderInWhichTheyWereMade()
    {
        XLater.Delay(Note("later"), 0.08f);
        XLater.Delay(Note("sooner"), 0.02f);
        Stage.Frame(0.09);
        Stage.Frame(0.09);
        Assert.Equal(["later", "sooner"], ran);
    }

    [Fact]
    public void ACallMadeByACallWaitsForTheNextFrame()
    {
        XLater.Delay(() =>
        {
            ran.Add("first");
            XLater.Delay(Note("second"), 0);
        }, 0);
        Assert.Empty(ran);
        Frames();
        Assert.Equal(["first"], ran);
        Frames();
        Assert.Equal(["first", "second"], ran);
    }

    [Fact]
    public void ACancelledCallNeverRuns()
    {
        XLater.Cancel(0);
        XLater.Cancel(77);
        var waiting = 0;
        XLater.Delay(() => XLater.Cancel(waiting), 0);
        waiting = XLater.Delay(Note("cancelled by the one before"), 0);
        XLater.Cancel(XLater.Delay(Note("cancelled at once"), 0));
        Seconds(1);
        Assert.Empty(ran);
    }

    [Fact]
    public void APauseHoldsGameTimeOnly()
    {
        XLater.Delay(Note("game"), 0.5f);
        XLater.Delay(Note("real"), 0.5f, isRealtime: true);
        XInstance.StartDelay(Note("surviving"), 0.5f);
        XUpdate.Pause();
        XUpdate.Pause();
        Seconds(1);
        Assert.Equal(["real"], ran);
        XUpdate.Resume();
        Seconds(1);
        Assert.Equal(["game", "real", "surviving"], ran.Order());
    }

    [Fact]
    public void ClearingDropsTheCallsOfTheScene_NotThoseThatSurviveIt()
    {
        Assert.False(XCd.InCooldown("bell", 2));
        XLater.Delay(Note("scene"), 0.5f);
        XInstance.StartDelay(Note("surviving"), 0.5f);
        XInstance.StopDelay(XInstance.StartDelay(Note("stopped"), 0.5f));
        XCd.Clear();
        XLater.Clear();
        Assert.False(XCd.InCooldown("bell", 2));
        XLater.Delay(Note("new scene"), 0.5f);
        Seconds(1);
        Assert.Equal(["new scene", "surviving"], ran.Order());
    }

    [Fact]
    public void AfterAnErrorTheOtherCallsStillRun()
    {
        XLater.Delay(() => throw new InvalidOperationException("broken on purpose"), 0);
        XLater.Delay(Note("next"), 0);
        Seconds(0.1);
        Assert.Equal(["next"], ran);
    }

    [Fact]
    public void CooldownsRunInGameTime_EachForItself()
    {
        Assert.False(XCd.InCooldown("bell", 2));
        Assert.False(XCd.InCooldown("horn", 0.5f));
        Assert.True(XCd.InCooldown("bell", 2));
        Assert.False(XCd.InCooldown("free", 0));
        Assert.False(XCd.InCooldown("free", 0));
        Seconds(1);
        Assert.True(XCd.InCooldown("bell", 2));
        Assert.False(XCd.InCooldown("horn", 2));
        Seconds(1.1);
        Assert.False(XCd.InCooldown("bell", 2));
    }

    [Fact]
    public void SpeedSetInAPauseCountsAfterIt()
    {
        XUpdate.Pause();
        XUpdate.SetTimeScale(2);
        Assert.Equal(0, Time.Scale);
        XUpdate.Resume();
        Assert.Equal(2, Time.Scale);
        XUpdate.SetTimeScale(-2);
        Assert.Equal(0, Time.Scale);
        Assert.False(XUpdate.IsPaused);
    }

    [Fact]
    public void FixedStepCallbacksMayChangeTheirList()
    {
        void Second() => ran.Add("second");
        XUpdate.Add(() =>
        {
            ran.Add("first");
            XUpdate.Remove(Second);
        });
        XUpdate.Add(Second);
        XUpdate.Add(Second);
        Stage.Frame(0);
        Stage.Frame(Time.FixedStep + 0.001);
        Stage.Frame(Time.FixedStep);
        Assert.Equal(["first", "second", "second", "first", "second"], ran);
    }

    [Fact]
    public void ClocksOfOneNameAreOne_AndADestroyedOneIsReplaced()
    {
        var watch = XWatch.Create("trail", isRealtime: true);
        Assert.Same(watch, XWatch.Create("trail", isRealtime: true));
        Assert.NotSame(watch, XWatch.Create("trail", isRealtime: false));
        Frames(10);
        Assert.Equal(17 * 10, watch.ElapsedMs);
        watch.Destroy();
        Assert.Equal(0, XWatch.Create("trail", isRealtime: true).ElapsedMs);
    }
}
