namespace Game.Tests.Economy;

public sealed class AquariumTests : NewGameTest
{
    static FishShowroomRecord Room(int id) => Player.GetShowroom(id)!;

    static long Stored => Player.Showrooms.Values.Sum(room => room.StoredMoney);

    /// <summary>Rooms with these incomes a second, last counted at 100.</summary>
    static void Earning(params long[] rates)
    {
        foreach (var (id, rate) in rates.Index()) Room(id).IncomeRate = rate;
        Fish.ShowroomCollectTime = 100;
    }

    [Fact]
    public void ABoostCountsOnlyWhileItLasts()
    {
        Earning(10);
        Fish.IncomeBoostEndTime = 160;
        Assert.Equal(0, FishLogic.TickShowroomIncome(200));
        Assert.Equal((1800 + 400, 200), (Stored, Fish.ShowroomCollectTime));
    }

    [Theory]
    [InlineData(431_990, 0, 432_000, 200)]
    [InlineData(432_000, -1, 432_000, 100)]
    public void RoomsHoldTwelveHours_AndTheirTimeStandsStillWhenFull(long stored, int result, long after, int time)
    {
        Earning(10);
        Room(0).StoredMoney = stored;
        Assert.Equal(result, FishLogic.TickShowroomIncome(200));
        Assert.Equal((after, time), (Stored, Fish.ShowroomCollectTime));
    }

    [Theory]
    [InlineData(1, 2, 10, 10, 20)]
    [InlineData(3_000_000_000, 1, 43_200, 129_600_000_000_000, 43_200)] // beyond what an int or a float can tell
    public void EveryRoomGetsItsShare(long rateA, long rateB, int seconds, long shareA, long shareB)
    {
        Earning(rateA, rateB);
        FishLogic.TickShowroomIncome(100 + seconds);
        Assert.Equal((shareA, shareB), (Room(0).StoredMoney, Room(1).StoredMoney));
    }

    [Fact]
    public void PartsOfACoinAreRoundedUp()
    {
        Earning(1, 2);
        Room(0).StoredMoney = 3 * 43_200 - 10;
        FishLogic.TickShowroomIncome(200);
        Assert.Equal((3 * 43_200 - 10 + 4, 7), (Room(0).StoredMoney, Room(1).StoredMoney));
        Assert.Equal((-1, 0), (FishLogic.TakeShowroomIncome(1, 8), FishLogic.TakeShowroomIncome(1, 7)));
        Assert.Equal((0, -1, 0L), (FishLogic.CollectAllShowroomIncome(), FishLogic.CollectAllShowroomIncome(), Stored));
    }

    [Fact]
    public void RareFishGoFromTheStoreToTheirStandsAndBack()
    {
        const int first = 20001, second = 20002, third = 20003, fourth = 20004;
        Assert.Equal([-1, 0, -1, 0, 0, -1], new[] { 10001, first, first, second, third, fourth }.Select(FishLogic.AddCaughtFish));
        FishLogic.ExpandRareStorage();
        Assert.Equal(0, FishLogic.AddCaughtFish(fourth));
        Assert.True(FlagStore.Instance.IsSet("珍稀仓库"));

        Assert.Equal(-1, FishLogic.SetShowroomFish(first, 0, 1)); // still locked
        var stand = XStaticMgr.Instance.GetFishShowRow(0, 1)!;
        (Profile.Exp, Profile.Money) = (stand.UnlockExp, stand.Cost);
        Assert.Equal((0, -1, 0L), (FishLogic.UnlockShowroomSlot(0, 1), FishLogic.UnlockShowroomSlot(0, 1), Profile.Money));

        Assert.Equal((0, -1), (FishLogic.SetShowroomFish(first, 0, 1), FishLogic.SetShowroomFish(first, 0, 1)));
        Assert.Equal(TimeUtil.NowSeconds, Fish.ShowroomCollectTime);
        FishLogic.SetShowroomFish(first, 0, 0);
        Assert.Equal([first, 0], Room(0).FishIds.Take(2));
        FishLogic.SetShowroomFish(second, 0, 0);
        Assert.Equal([second], Fish.DisplayedFishIds);
        Assert.Equal(XStaticMgr.Instance.GetFishRow(second)!.ShowIncome, Room(0).IncomeRate);

        Assert.Equal((0, -1), (FishLogic.SellRareFish(second), FishLogic.SellRareFish(second)));
        Assert.Equal((XStaticMgr.Instance.GetFishRow(second)!.Price, 0L), (Profile.Money, Room(0).IncomeRate));
        Assert.Equal([first, third, fourth], Fish.StoredFishIds);
        Assert.Equal(4, Fish.DiscoveredRareFishIds.Count);
    }
}
