namespace Game.Tests.Events2023;

public sealed class SpringFestivalTests : NewGameTest
{
    static Spring2023Record Spring => Player.Spring2023!;
    static (int, int, int) Pieces
    {
        get => (Spring.FirstFishCount, Spring.SecondFishCount, Spring.ThirdFishCount);
        set => (Spring.FirstFishCount, Spring.SecondFishCount, Spring.ThirdFishCount) = value;
    }

    public SpringFestivalTests()
    {
        Now = new(2023, 3, 10);
        FlagStore.Instance.Set("2023新春活动", save: false);
    }

    [Fact]
    public void TheFestivalHasItsDays()
    {
        Assert.True(Spring2023Logic.IsSpringEventOpen());
        Now = Now.AddSeconds(-1);
        Assert.False(Spring2023Logic.IsSpringEventOpen());
        Now = new(2023, 3, 23, 23, 59, 59);
        Assert.Equal(0, Spring2023Logic.RollEventFish());
    }

    [Fact]
    public void SomeScoopsAreEventFish_ByTheirWeights()
    {
        var fish = Enumerable.Range(0, 20_000).Select(_ => Spring2023Logic.TryRollEventFish()).CountBy(id => id).ToDictionary();
        Assert.InRange(fish[0], 15_500, 16_500);
        Assert.InRange(fish[60001], 250, 550);
        Assert.InRange(fish[60002], 950, 1450);
        Assert.InRange(fish[60003], 2050, 2750);
        Player.GiantCatch!.Active = 1;
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(0, Spring2023Logic.TryRollEventFish()));
    }

    [Fact]
    public void AnOrderTakesEightOfEach_AndADayThreeOrders()
    {
        Pieces = (8, 8, 7);
        Assert.Equal((-1, 0, -1), (Spring2023Logic.CommitPieces(), Spring2023Logic.AddCaughtFish(60003), Spring2023Logic.AddCaughtFish(10001)));
        Assert.Equal((0, (0, 0, 0)), (Spring2023Logic.CommitPieces(), Pieces));
        Pieces = (20, 9, 8);
        Assert.Equal((-1, 0, (12, 1, 0)), (Spring2023Logic.FillPieces(), Spring2023Logic.CommitPieces(), Pieces));
        Spring2023Logic.FillPieces();
        Spring2023Logic.CommitPieces();
        Spring2023Logic.FillPieces();
        Assert.Equal(-1, Spring2023Logic.CommitPieces());
        Now = Now.AddDays(1);
        Spring2023Logic.ResetDaily();
        Assert.Equal(0, Spring2023Logic.CommitPieces());
    }

    [Fact]
    public void AllOrdersBringTheirGifts_AndOneEntryForTheLottery()
    {
        Profile.Exp = 1000;
        Assert.Equal(-1, Spring2023Logic.MarkLotteryInfoSent());
        Spring2023Logic.FinishAllCommits();

        var gifts = XStaticMgr.Instance.All<Spring2023Row>().CountBy(row => row.RewardKind).ToDictionary();
        Assert.Equal((21, 1), (Spring.CommitCount, Spring.SkinUnlocked));
        Assert.Equal(gifts["money"] * 5000, Profile.Money);
        Assert.Equal(gifts.GetValueOrDefault("worker"), Player.Employees.Count);
        Assert.Equal((-1, false), (Spring2023Logic.CommitPieces(), Spring2023Logic.IsSpringEventOpen()));
        Assert.Equal((0, -1), (Spring2023Logic.MarkLotteryInfoSent(), Spring2023Logic.MarkLotteryInfoSent()));
    }
}
