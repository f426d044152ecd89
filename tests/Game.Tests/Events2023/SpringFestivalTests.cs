namespace Game.Tests.Events2023;

/// <summary>Tests the rules of the spring festival, without the screen: festival fish fill orders, and each order gives a reward.</summary>
public sealed class SpringFestivalTests : NewGameTest
{
    static Spring2023Record Record => Player.Spring2023!;

    /// <summary>How many festival fish of each of the three species are waiting for the next order.</summary>
    static (int, int, int) CaughtFish
    {
        get => (Record.FirstFishCount, Record.SecondFishCount, Record.ThirdFishCount);
        set => (Record.FirstFishCount, Record.SecondFishCount, Record.ThirdFishCount) = value;
    }

    public SpringFestivalTests()
    {
        Now = new(2023, 3, 10);
        FlagStore.Instance.Set("2023新春活动", save: false);
    }

    [Fact]
    public void Festival_LastsFrom10To23March()
    {
        Assert.True(Spring2023Logic.IsSpringEventOpen());
        Now = new(2023, 3, 9, 23, 59, 59);
        Assert.False(Spring2023Logic.IsSpringEventOpen());

        // the festival ends one second before midnight, and there are no festival fish any more
        const int noFish = 0;
        Now = new(2023, 3, 23, 23, 59, 59);
        var fishId = Spring2023Logic.RollEventFish();
        Assert.Equal(noFish, fishId);
    }

    [Fact]
    public void OneCatchInFive_IsAFestivalFishUnlessThereIsAGiant()
    {
        // of 20,000 catches, about 16,000 are no festival fish
        const int noFestivalFish = 0;
        var catches = Enumerable.Range(0, 20_000).Select(_ => Spring2023Logic.TryRollEventFish()).CountBy(id => id).ToDictionary();
        Assert.InRange(catches[noFestivalFish], 15_500, 16_500);

        // of the other 4000, about 10, 30 and 60 % belong to the three species
        Assert.InRange(catches[60001], 250, 550);
        Assert.InRange(catches[60002], 950, 1450);
        Assert.InRange(catches[60003], 2050, 2750);

        // a giant is here
        Player.GiantCatch!.Active = 1;
        var catchesNearGiant = Enumerable.Range(0, 100).Select(_ => Spring2023Logic.TryRollEventFish()).ToArray();
        Assert.All(catchesNearGiant, id => Assert.Equal(noFestivalFish, id));
    }

    [Fact]
    public void Orders_TakeEightFishOfEachSpeciesAndAreLimitedToThreeADay()
    {
        // one fish of the third species is missing
        CaughtFish = (8, 8, 7);
        var incompleteOrder = Spring2023Logic.CommitPieces();
        Assert.Equal(Refused, incompleteOrder);

        // only festival fish count
        var ordinaryFish = Spring2023Logic.AddCaughtFish(10001);
        var festivalFish = Spring2023Logic.AddCaughtFish(60003);
        Assert.Equal(Refused, ordinaryFish);
        Assert.Equal(Done, festivalFish);

        // now the first order is complete
        var firstOrder = Spring2023Logic.CommitPieces();
        Assert.Equal(Done, firstOrder);
        Assert.Equal((0, 0, 0), CaughtFish);

        // surplus fish are kept, and a full order cannot be topped up
        CaughtFish = (20, 9, 8);
        var fillingUp = Spring2023Logic.FillPieces();
        var secondOrder = Spring2023Logic.CommitPieces();
        Assert.Equal(Refused, fillingUp);
        Assert.Equal(Done, secondOrder);
        Assert.Equal((20 - 8, 9 - 8, 8 - 8), CaughtFish);

        // the third order is the last of the day, so the fourth has to wait for the next one
        Spring2023Logic.FillPieces();
        Spring2023Logic.CommitPieces();
        Spring2023Logic.FillPieces();
        var fourthOrder = Spring2023Logic.CommitPieces();
        Assert.Equal(Refused, fourthOrder);
        Now = Now.AddDays(1);
        Spring2023Logic.ResetDaily();
        var orderOfNextDay = Spring2023Logic.CommitPieces();
        Assert.Equal(Done, orderOfNextDay);
    }

    [Fact]
    public void AllOrders_BringTheirRewardsAndOneEntryForTheLottery()
    {
        const int totalCatch = 1000;
        const int moneyReward = 5 * totalCatch;
        Profile.Exp = totalCatch;
        var entryBeforeTheOrders = Spring2023Logic.MarkLotteryInfoSent();
        Assert.Equal(Refused, entryBeforeTheOrders);

        Spring2023Logic.FinishAllCommits();
        var rewardCounts = XStaticMgr.Instance.All<Spring2023Row>().CountBy(row => row.RewardKind).ToDictionary();
        Assert.Equal(21, Record.CommitCount); // the number of orders
        Assert.Equal(1, Record.SkinUnlocked);
        Assert.Equal(rewardCounts["money"] * moneyReward, Profile.Money);
        Assert.Equal(rewardCounts.GetValueOrDefault("worker"), Player.Employees.Count);

        // there are no more orders, and the player can enter the lottery once
        var orderAfterTheLast = Spring2023Logic.CommitPieces();
        Assert.Equal(Refused, orderAfterTheLast);
        Assert.False(Spring2023Logic.IsSpringEventOpen());
        var firstEntry = Spring2023Logic.MarkLotteryInfoSent();
        var secondEntry = Spring2023Logic.MarkLotteryInfoSent();
        Assert.Equal(Done, firstEntry);
        Assert.Equal(Refused, secondEntry);
    }
}
