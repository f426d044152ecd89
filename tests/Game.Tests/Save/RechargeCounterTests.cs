namespace Game.Tests.Save;

/// <summary>Tests a counter of nets, which gains one net every 15 minutes and holds up to 2.</summary>
public sealed class RechargeCounterTests : SaveTest
{
    const int Interval = 900, Cap = 2;

    readonly DateTime start;
    readonly RechargeCounter nets;

    public RechargeCounterTests()
    {
        start = Now;
        nets = new(value: 0, TimeUtil.NowSeconds, Interval, Cap, defaultValue: 0);
    }

    void SetClock(int secondsSinceStart) => Now = start.AddSeconds(secondsSinceStart);

    [Theory]
    [InlineData(Interval - 1, 0, 1)]
    [InlineData(Interval, 1, 0)]
    [InlineData(Interval + 1, 1, Interval - 1)]
    [InlineData(2 * Interval, Cap, 0)]
    [InlineData(111 * Interval + 99, Cap, Interval - 99)]
    public void CounterGainsOnePerInterval_UpToItsCap(int secondsSinceStart, int count, int secondsToNext)
    {
        SetClock(secondsSinceStart);
        Assert.Equal(count, nets.GetValue());
        Assert.Equal(secondsToNext, nets.SecondsToNext());
    }

    [Fact]
    public void RefreshKeepsTheRunningInterval_AndAFullCounterStartsOneWhenItIsUsed()
    {
        // the 100 seconds after the first gain still count
        SetClock(Interval + 100);
        nets.Refresh();
        SetClock(2 * Interval);
        Assert.Equal(2, nets.GetValue());

        // time does not count while the counter is full
        const int timeOfUse = 5000;
        SetClock(timeOfUse);
        nets.Consume(1);
        SetClock(timeOfUse + Interval - 1);
        Assert.Equal(1, nets.GetValue());
        SetClock(timeOfUse + Interval);
        Assert.Equal(2, nets.GetValue());
    }

    [Fact]
    public void CountExceedsTheCapOnlyIfAllowed_AndNeverFallsBelowZero()
    {
        // not allowed: the counter is full
        nets.Add(5, allowOverCap: false);
        Assert.Equal(Cap, nets.GetValue());

        // allowed: one more than the cap, which stays
        nets.Add(1, allowOverCap: true);
        SetClock(10 * Interval);
        Assert.Equal(Cap + 1, nets.GetValue());

        // at most all nets can be used up
        nets.Consume(-1); // ignored
        nets.Consume(7);
        Assert.Equal(0, nets.GetValue());
    }

    [Theory]
    [InlineData(-Interval)]
    [InlineData(-5 * 86400)]
    public void ClockThatIsSetBack_NeitherTakesNorGivesNets(int secondsSinceStart)
    {
        // one net has been gained before the clock is set back
        SetClock(Interval);
        nets.Refresh();

        SetClock(secondsSinceStart);
        Assert.Equal(1, nets.GetValue());
        Assert.Equal(0, nets.SecondsToNext());
        nets.Add(1, allowOverCap: false);
        Assert.Equal(2, nets.GetValue());

        // from here on, the counter works as before
        nets.Consume(1);
        SetClock(secondsSinceStart + Interval);
        Assert.Equal(2, nets.GetValue());
    }

    [Fact]
    public void CounterThatWasNeverUsed_HasItsDefaultValue()
    {
        const int never = 0;
        var counter = new RechargeCounter(value: 7, lastTime: never, interval: 0, cap: 9, defaultValue: 3);
        Assert.Equal(3, counter.GetValue());
        Assert.Equal(0, counter.SecondsToNext());

        counter.Consume(1);
        Assert.Equal(2, counter.GetValue());
    }
}
