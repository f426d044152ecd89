namespace Game.Tests.Core;

/// <summary>Tests delayed calls, cooldowns, and the pause and speed of the game.</summary>
public sealed class DelayTests : StageTest
{
    /// <summary>The names of the callbacks that have run, in order.</summary>
    readonly List<string> calls = [];

    /// <summary>Creates a callback that adds its name to <see cref="calls"/>.</summary>
    Action Callback(string name) => () => calls.Add(name);

    [Fact]
    public void CallsThatAreDueTogether_RunInTheOrderOfScheduling()
    {
        XLater.Delay(Callback("scheduled first"), 0.08f);
        XLater.Delay(Callback("scheduled second"), 0.02f);
        Stage.Frame(0.09);
        Stage.Frame(0.09); // delays use a clock that is one frame behind
        Assert.Equal(["scheduled first", "scheduled second"], calls);
    }

    [Fact]
    public void CallThatACallbackSchedules_WaitsForTheNextFrame()
    {
        XLater.Delay(() =>
        {
            calls.Add("first");
            XLater.Delay(Callback("second"), 0);
        }, 0);
        Assert.Empty(calls);

        Frames();
        Assert.Equal(["first"], calls);

        Frames();
        Assert.Equal(["first", "second"], calls);
    }

    [Fact]
    public void CancelledCall_NeverRuns()
    {
        // cancelling calls that do not exist does nothing
        const int noCall = 0, unknownId = 77;
        XLater.Cancel(noCall);
        XLater.Cancel(unknownId);

        // cancelled before its frame
        var cancelledAtOnce = XLater.Delay(Callback("cancelled at once"), 0);
        XLater.Cancel(cancelledAtOnce);

        // both calls are due in the same frame, and the first cancels the second
        var cancelledByTheFirst = 0;
        XLater.Delay(() => XLater.Cancel(cancelledByTheFirst), 0);
        cancelledByTheFirst = XLater.Delay(Callback("cancelled by the first"), 0);

        Seconds(1);
        Assert.Empty(calls);
    }

    [Fact]
    public void Pause_StopsOnlyDelaysInGameTime()
    {
        XLater.Delay(Callback("game time"), 0.5f);
        XLater.Delay(Callback("real time"), 0.5f, isRealtime: true);
        XInstance.StartDelay(Callback("game time, survives the scene"), 0.5f);

        // during the pause, only the delay in real time ends
        XUpdate.Pause();
        XUpdate.Pause(); // pauses do not nest: one Resume ends both
        Seconds(1);
        Assert.Equal(["real time"], calls);

        // the others end after it
        XUpdate.Resume();
        Seconds(1);
        Assert.Equal(["game time", "game time, survives the scene", "real time"], calls.Order());
    }

    [Fact]
    public void Clear_DropsDelaysAndCooldowns_ButNotTheDelaysOfXInstance()
    {
        UseAllowedAction("bell", cooldownSeconds: 2);
        XLater.Delay(Callback("old scene"), 0.5f);
        XInstance.StartDelay(Callback("survives the scene"), 0.5f);

        // a delay of XInstance can only be stopped with the routine that StartDelay returns
        var stopped = XInstance.StartDelay(Callback("stopped"), 0.5f);
        XInstance.StopDelay(stopped);

        // the game does this when the scene changes
        XCd.Clear();
        XLater.Clear();

        UseAllowedAction("bell", cooldownSeconds: 2); // its cooldown is over
        XLater.Delay(Callback("new scene"), 0.5f);
        Seconds(1);
        Assert.Equal(["new scene", "survives the scene"], calls.Order());
    }

    [Fact]
    public void ExceptionInACallback_DoesNotStopTheOthers()
    {
        XLater.Delay(() => throw new InvalidOperationException("broken on purpose"), 0);
        XLater.Delay(Callback("next"), 0);
        Seconds(0.1);
        Assert.Equal(["next"], calls);
    }

    [Fact]
    public void EachAction_HasItsOwnCooldown()
    {
        UseAllowedAction("bell", cooldownSeconds: 2);
        UseAllowedAction("horn", cooldownSeconds: 0.5f);
        AssertOnCooldown("bell");

        // without a cooldown, an action can be repeated at once
        UseAllowedAction("whistle", cooldownSeconds: 0);
        UseAllowedAction("whistle", cooldownSeconds: 0);

        // after 1 second, only the horn can be used again
        Seconds(1);
        AssertOnCooldown("bell");
        UseAllowedAction("horn", cooldownSeconds: 2);

        // after 2.1 seconds, the bell too
        Seconds(1.1);
        UseAllowedAction("bell", cooldownSeconds: 2);
    }

    /// <summary>Checks that an action is not on cooldown, and starts its cooldown.</summary>
    static void UseAllowedAction(string action, float cooldownSeconds)
    {
        var isOnCooldown = XCd.InCooldown(action, cooldownSeconds); // if not, this starts the cooldown
        Assert.False(isOnCooldown);
    }

    static void AssertOnCooldown(string action) => Assert.True(XCd.InCooldown(action, seconds: 2));

    [Fact]
    public void SpeedSetDuringAPause_TakesEffectAfterIt()
    {
        XUpdate.Pause();
        XUpdate.SetTimeScale(2);
        Assert.Equal(0, Time.Scale);

        XUpdate.Resume();
        Assert.Equal(2, Time.Scale);

        // a negative speed stops the game, but does not pause it
        XUpdate.SetTimeScale(-2);
        Assert.Equal(0, Time.Scale);
        Assert.False(XUpdate.IsPaused);
    }

    [Fact]
    public void FixedStepCallbackThatAnotherRemoves_StillRunsInTheSameStep()
    {
        // Second is added twice, and each call of First removes it once
        XUpdate.Add(First);
        XUpdate.Add(Second);
        XUpdate.Add(Second);
        Stage.Frame(0); // fixed steps begin after the first frame

        // in the first step, both still run
        Stage.Frame(Time.FixedStep + 0.001);
        Assert.Equal(["first", "second", "second"], calls);

        // in the next step, the remaining one runs for the last time
        calls.Clear();
        Stage.Frame(Time.FixedStep);
        Assert.Equal(["first", "second"], calls);

        void First()
        {
            calls.Add("first");
            XUpdate.Remove(Second);
        }

        void Second() => calls.Add("second");
    }

    [Fact]
    public void ClocksAreSharedByName_UntilTheyAreDestroyed()
    {
        // clocks in real time and in game time are different ones
        var watch = XWatch.Create("trail", isRealtime: true);
        Assert.Same(watch, XWatch.Create("trail", isRealtime: true));
        Assert.NotSame(watch, XWatch.Create("trail", isRealtime: false));

        Frames(10);
        Assert.Equal(10 * 17, watch.ElapsedMs); // a frame of 1/60 s counts as 17 ms

        // the next clock with the same name begins at 0
        watch.Destroy();
        var newWatch = XWatch.Create("trail", isRealtime: true);
        Assert.Equal(0, newWatch.ElapsedMs);
    }
}
