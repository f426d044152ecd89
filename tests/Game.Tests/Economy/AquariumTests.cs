namespace Game.Tests.Economy;

/// <summary>
/// Tests the aquarium: its showrooms earn money with rare fish, which the player keeps in a store and puts on display stands.
/// </summary>
public sealed class AquariumTests : NewGameTest
{
    /// <summary>When a test begins, the income has been counted up to this time.</summary>
    const int StartTime = 100;

    const int SecondsUntilFull = 12 * 3600;

    static FishShowroomRecord Showroom(int id) => Player.GetShowroom(id)!;

    static long StoredMoney => Player.Showrooms.Values.Sum(room => room.StoredMoney);

    /// <summary>Sets the income of the first showrooms, in coins per second.</summary>
    static void SetIncome(params long[] coinsPerSecond)
    {
        for (var id = 0; id < coinsPerSecond.Length; id++) Showroom(id).IncomeRate = coinsPerSecond[id];
        Fish.ShowroomCollectTime = StartTime;
    }

    [Fact]
    public void BoostTriplesTheIncome_OnlyUntilItsEnd()
    {
        SetIncome(10);
        Fish.IncomeBoostEndTime = StartTime + 60;
        var result = FishLogic.TickShowroomIncome(StartTime + 100);
        Assert.Equal(Done, result);
        Assert.Equal(60 * 10 * 3 + 40 * 10, StoredMoney);
        Assert.Equal(StartTime + 100, Fish.ShowroomCollectTime);
    }

    /// <summary>While the showrooms are full, <c>ShowroomCollectTime</c> stands still, so the income is delayed, but not lost.</summary>
    [Theory]
    [InlineData(10 * SecondsUntilFull - 10, Done, StartTime + 100)] // full after one more second
    [InlineData(10 * SecondsUntilFull, Refused, StartTime)] // already full
    public void Showrooms_HoldTheIncomeOfTwelveHours(long storedBefore, int expectedResult, int countedUpTo)
    {
        SetIncome(10);
        Showroom(0).StoredMoney = storedBefore;
        var result = FishLogic.TickShowroomIncome(StartTime + 100);
        Assert.Equal(expectedResult, result);
        Assert.Equal(10 * SecondsUntilFull, StoredMoney);
        Assert.Equal(countedUpTo, Fish.ShowroomCollectTime);
    }

    [Theory]
    [InlineData(1, 2, 10, 10, 20)]
    [InlineData(3_000_000_000, 1, 43_200, 129_600_000_000_000, 43_200)] // too large for an int, and too precise for a float
    public void EachShowroom_GetsItsOwnIncome(long firstRate, long secondRate, int seconds, long firstIncome, long secondIncome)
    {
        SetIncome(firstRate, secondRate);
        FishLogic.TickShowroomIncome(StartTime + seconds);
        Assert.Equal(firstIncome, Showroom(0).StoredMoney);
        Assert.Equal(secondIncome, Showroom(1).StoredMoney);
    }

    [Fact]
    public void LastCoinsBeforeTheShowroomsAreFull_AreSharedAndRoundedUp()
    {
        const long stored = 3 * SecondsUntilFull - 10;
        SetIncome(1, 2);
        Showroom(0).StoredMoney = stored;
        FishLogic.TickShowroomIncome(StartTime + 100);
        Assert.Equal(stored + 4, Showroom(0).StoredMoney); // a third of the last 10 coins
        Assert.Equal(7, Showroom(1).StoredMoney); // two thirds

        // the player cannot take more than is stored
        int[] results = [FishLogic.TakeShowroomIncome(showroomId: 1, amount: 8), FishLogic.TakeShowroomIncome(showroomId: 1, amount: 7)];
        Assert.Equal([Refused, Done], results);
        results = [FishLogic.CollectAllShowroomIncome(), FishLogic.CollectAllShowroomIncome()];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(0, StoredMoney);
    }

    [Fact]
    public void RareFish_CanBeStoredDisplayedAndSold()
    {
        const int common = 10001, first = 20001, second = 20002, third = 20003, fourth = 20004;

        // the store takes rare fish, one of each species, until its three places are full
        int[] caught = [common, first, first, second, third, fourth];
        var results = caught.Select(FishLogic.AddCaughtFish).ToArray();
        Assert.Equal([Refused, Done, Refused, Done, Done, Refused], results);
        Assert.True(FlagStore.Instance.IsSet(XGameConsts.FeatureRareStore));
        FishLogic.ExpandRareStorage();
        var result = FishLogic.AddCaughtFish(fourth);
        Assert.Equal(Done, result);

        // a display stand must be unlocked before it can be used
        result = Display(first, slot: 1);
        Assert.Equal(Refused, result);
        var stand = XStaticMgr.Instance.GetFishShowRow(0, 1)!;
        Profile.Exp = stand.UnlockExp;
        Profile.Money = stand.Cost;
        results = [FishLogic.UnlockShowroomSlot(showroomId: 0, slot: 1), FishLogic.UnlockShowroomSlot(showroomId: 0, slot: 1)];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(0, Profile.Money);

        // income is counted from the moment the first fish is on display
        results = [Display(first, slot: 1), Display(first, slot: 1)];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(TimeUtil.NowSeconds, Fish.ShowroomCollectTime);

        // the fish moves to another stand, where a second one then takes its place
        Display(first, slot: 0);
        Assert.Equal([first, 0], Showroom(0).FishIds.Take(2));
        Display(second, slot: 0);
        Assert.Equal([second], Fish.DisplayedFishIds);
        Assert.Equal(XStaticMgr.Instance.GetFishRow(second)!.ShowIncome, Showroom(0).IncomeRate);

        // a fish that is sold leaves its stand and the store
        results = [FishLogic.SellRareFish(second), FishLogic.SellRareFish(second)];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(XStaticMgr.Instance.GetFishRow(second)!.Price, Profile.Money);
        Assert.Equal(0, Showroom(0).IncomeRate);
        Assert.Equal([first, third, fourth], Fish.StoredFishIds);
        Assert.Equal(4, Fish.DiscoveredRareFishIds.Count);

        static int Display(int fishId, int slot) => FishLogic.SetShowroomFish(fishId, showroomId: 0, slot);
    }
}
