namespace Game.Tests.Save;

public sealed class RechargeCounterTests : SaveTest
{
    readonly DateTime start;
    readonly RechargeCounter nets;

    public RechargeCounterTests()
    {
        start = Now;
        nets = new(0, TimeUtil.NowSeconds, interval: 900, cap: 2, defaultValue: 0);
    }

    void At(int seconds) => Now = start.AddSeconds(seconds);

    [Theory]
    [InlineData(899, 0, 1)]
    [InlineData(900, 1, 0)]
    [InlineData(901, 1, 899)]
    [InlineData(1800, 2, 0)]
    [InlineData(99999, 2, 801)]
    public void OneComesBackAfterEachInterval(int seconds, int count, int toNext)
    {
        At(seconds);
        Assert.Equal((count, toNext), (nets.GetValue(), nets.SecondsToNext()));
    }

    [Fact]
    public void TheBegunIntervalIsKept_AndStartsAnewFromTheFullCount()
    {
        At(1000);
        nets.Refresh();
        At(1800);
        Assert.Equal(2, nets.GetValue());
        At(5000);
        nets.Consume(1);
        At(5899);
        Assert.Equal(1, nets.GetValue());
        At(5900);
        Assert.Equal(2, nets.GetValue());
    }

    [Fact]
    public void AddingStopsAtTheCapUnlessItMayPassIt()
    {
        nets.Add(5, allowOverCap: false);
        Assert.Equal(2, nets.GetValue());
        nets.Add(1, allowOverCap: true);
        At(9000);
        Assert.Equal(3, nets.GetValue());
        nets.Consume(-1);
        nets.Consume(7);
        Assert.Equal(0, nets.GetValue());
    }

    [Theory]
    [InlineData(-900)]
    [InlineData(-5 * 86400)]
    public void AClockSetBackTakesAndGivesNothing(int seconds)
    {
        At(900);
        nets.Add(0, allowOverCap: false);
        At(seconds);
        Assert.Equal((1, 0), (nets.GetValue(), nets.SecondsToNext()));
        nets.Add(1, allowOverCap: false);
        Assert.Equal(2, nets.GetValue());
        nets.Consume(1);
        At(seconds + 900);
        Assert.Equal(2, nets.GetValue());
    }

    [Fact]
    public void ACounterThatWasNeverUsedHasItsDefault()
    {
        var unused = new RechargeCounter(7, 0, interval: 0, cap: 9, defaultValue: 3);
        Assert.Equal((3, 0), (unused.GetValue(), unused.SecondsToNext()));
        unused.Consume(1);
        Assert.Equal(2, unused.GetValue());
    }
}
