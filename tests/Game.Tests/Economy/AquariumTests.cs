namespace Game.Tests.Economy;

/// <summary>
/// Tests the aquarium: its showrooms earn money with rare fish, which the player keeps in a store and puts on display stands.
/// </summary>
public sealed class AquariumTests : NewGameTest
{
    /// <summary>When a test begins, the income has been counted up to this time.</summary>
    const int StartTime = 100;

    /// <summary>The showrooms can hold the income of 12 hours. Then nothing is added until the player collects money.</summary>
    const int SecondsUntilFull = 12 * 3600;

    /// <summary>Income in coins per second, in tests where only one showroom earns money.</summary>
    const int Income = 10;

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
        const int boostedSeconds = 60, normalSeconds = 40;
        const int endTime = StartTime + boostedSeconds + normalSeconds;
        SetIncome(Income);
        Fish.IncomeBoostEndTime = StartTime + boostedSeconds;
        var result = FishLogic.TickShowroomIncome(endTime);
        Assert.Equal(Done, result);
        Assert.Equal(boostedSeconds * 3 * Income + normalSeconds * Income, StoredMoney);
        Assert.Equal(endTime, Fish.ShowroomCollectTime);
    }

    /// <summary>While the showrooms are full, <c>ShowroomCollectTime</c> stands still, so the income is delayed, but not lost.</summary>
    [Theory]
    [InlineData(Income * SecondsUntilFull - Income, Done, StartTime + 100)] // full after one more second
    [InlineData(Income * SecondsUntilFull, Refused, StartTime)] // already full
    public void Showrooms_HoldTheIncomeOfTwelveHours(long storedBefore, int expectedResult, int countedUpTo)
    {
        SetIncome(Income);
        Showroom(0).StoredMoney = storedBefore;
        var result = FishLogic.TickShowroomIncome(StartTime + 100);
        Assert.Equal(expectedResult, result);
        Assert.Equal(Income * SecondsUntilFull, StoredMoney);
        Assert.Equal(countedUpTo, Fish.ShowroomCollectTime);
    }

    [Theory]
    [InlineData(1, 2, 10, 10 * 1, 10 * 2)]
    [InlineData(3_000_000_000, 1, 43_200, 43_200 * 3_000_000_000L, 43_200)] // too large for an int, and too precise for a float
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
        // the two showrooms earn 1 and 2 coins per second, and there is room for 10 more coins
        const long stored = (1 + 2) * SecondsUntilFull - 10;
        SetIncome(1, 2);
        Showroom(0).StoredMoney = stored;
        FishLogic.TickShowroomIncome(StartTime + 100);
        Assert.Equal(stored + 4, Showroom(0).StoredMoney); // a third of 10, rounded up
        Assert.Equal(7, Showroom(1).StoredMoney); // two thirds of 10, rounded up

        // the player cannot take more than is stored
        var result = FishLogic.TakeShowroomIncome(showroomId: 1, amount: 7 + 1);
        Assert.Equal(Refused, result);
        result = FishLogic.TakeShowroomIncome(showroomId: 1, amount: 7);
        Assert.Equal(Done, result);

        // the first showroom still has its money, which can be collected once
        result = FishLogic.CollectAllShowroomIncome();
        Assert.Equal(Done, result);
        result = FishLogic.CollectAllShowroomIncome();
        Assert.Equal(Refused, result);
        Assert.Equal(0, StoredMoney);
    }

    [Fact]
    public void RareFish_CanBeStoredDisplayedAndSold()
    {
        // ids of a common fish and of four rare ones
        const int common = 10001, first = 20001, second = 20002, third = 20003, fourth = 20004;

        // the store takes rare fish, one of each species, until its three places are full
        int[] caught = [common, first, first, second, third, fourth];
        var results = caught.Select(FishLogic.AddCaughtFish).ToArray();
        Assert.Equal([Refused, Done, Refused, Done, Done, Refused], results);
        Assert.True(FlagStore.Instance.IsSet(XGameConsts.FeatureRareStore));

        // the player can add places
        FishLogic.ExpandRareStorage();
        var result = FishLogic.AddCaughtFish(fourth);
        Assert.Equal(Done, result);

        // a display stand must be unlocked before it can be used
        result = Display(first, slot: 1);
        Assert.Equal(Refused, result);
        var stand = XStaticMgr.Instance.GetFishShowRow(0, 1)!;
        Profile.Exp = stand.UnlockExp;
        Profile.Money = stand.Cost;
        result = FishLogic.UnlockShowroomSlot(showroomId: 0, slot: 1);
        Assert.Equal(Done, result);
        result = FishLogic.UnlockShowroomSlot(showroomId: 0, slot: 1);
        Assert.Equal(Refused, result); // already unlocked
        Assert.Equal(0, Profile.Money);

        // income is counted from the moment the first fish is on display
        result = Display(first, slot: 1);
        Assert.Equal(Done, result);
        result = Display(first, slot: 1);
        Assert.Equal(Refused, result); // it is already there
        Assert.Equal(TimeUtil.NowSeconds, Fish.ShowroomCollectTime);

        // the fish moves to another stand, where a second one then takes its place
        const int noFish = 0;
        Display(first, slot: 0);
        Assert.Equal([first, noFish], Showroom(0).FishIds.Take(2));
        Display(second, slot: 0);
        Assert.Equal([second], Fish.DisplayedFishIds);
        Assert.Equal(XStaticMgr.Instance.GetFishRow(second)!.ShowIncome, Showroom(0).IncomeRate);

        // a fish that is sold leaves its stand and the store
        result = FishLogic.SellRareFish(second);
        Assert.Equal(Done, result);
        result = FishLogic.SellRareFish(second);
        Assert.Equal(Refused, result); // already sold
        Assert.Equal(XStaticMgr.Instance.GetFishRow(second)!.Price, Profile.Money);
        Assert.Equal(0, Showroom(0).IncomeRate);
        Assert.Equal([first, third, fourth], Fish.StoredFishIds);
        Assert.Equal(4, Fish.DiscoveredRareFishIds.Count); // the sold fish still counts as discovered

        static int Display(int fishId, int slot) => FishLogic.SetShowroomFish(fishId, showroomId: 0, slot);
    }
}
