namespace Game.Tests.Progress;

public sealed class RedPointTests : NewGameTest
{
    static bool IsRed(string key, params string[] arguments) => XRedPoint.Instance.IsRed(key, arguments);

    public RedPointTests() => FlagStore.Instance.Set(XGameConsts.FeatureTask, save: false);

    [Fact]
    public void NothingCallsBeforeTasksAreOpen()
    {
        Assert.True(IsRed(BadgeKeys.Pond));
        FlagStore.Instance.Reset(XGameConsts.FeatureTask, save: false);
        Assert.False(IsRed(BadgeKeys.Pond));
    }

    [Fact]
    public void ARichPlayerMayImproveOpenBuildingsOnly()
    {
        Assert.False(IsRed(BadgeKeys.MarketArrow));
        (Profile.Money, Profile.Exp) = (long.MaxValue, long.MaxValue);
        Market.StateFlag = 0;
        Pool.StateFlag = 1;
        Assert.True(IsRed(BadgeKeys.MarketArrow));
        Assert.False(IsRed(BadgeKeys.PoolArrow));
    }

    [Fact]
    public void AFullyTrainedEmployeeDoesNotCall()
    {
        Employ(Pond);
        Profile.Money = long.MaxValue;
        Assert.True(IsRed(BadgeKeys.TrainFisher));
        Player.Employees.Values.Single().Level = XStaticMgr.Instance.GetWorkerRow(Pond.BuildingId)!.MaxLevel;
        Assert.False(IsRed(BadgeKeys.TrainFisher));
    }

    [Fact]
    public void TheAquariumCallsWhenAStandCanBeOpened()
    {
        Player.GetBuilding(RabbitEventConsts.AquariumId)!.StateFlag = 0;
        Assert.False(IsRed(BadgeKeys.Aquarium));
        var stand = XStaticMgr.Instance.GetFishShowRow(0, 1)!;
        (Profile.Exp, Profile.Money) = (stand.UnlockExp, stand.Cost);
        Assert.True(IsRed(BadgeKeys.Aquarium));
        FishLogic.UnlockShowroomSlot(0, 1);
        Assert.False(IsRed(BadgeKeys.Aquarium));
    }

    [Fact]
    public void ARareFishCallsUntilItIsLookedAt()
    {
        var fish = XStaticMgr.Instance.GetBuLaoRow(1)!.FishId;
        XRedPoint.Instance.AddNewFish(fish);
        XRedPoint.Instance.AddNewFish(fish);
        XRedPoint.Instance.AddNewFish(-5);
        Assert.Equal((1, true, true), (XRedPoint.Instance.NewFishCount, IsRed(BadgeKeys.NewFish, fish.ToString()), IsRed(BadgeKeys.AnyNewFish)));
        XRedPoint.Instance.RemoveNewFish(fish);
        Assert.False(IsRed(BadgeKeys.AnyNewFish));
    }
}
