namespace Game.Tests.Progress;

public sealed class RedPointTests : NewGameTest
{
    static bool IsRed(string key, params string[] arguments) => XRedPoint.Instance.IsRed(key, arguments);

    public RedPointTests() => FlagStore.Instance.Set(XGameConsts.FeatureTask, save: false);

    [Fact]
    public void NothingCallsBeforeTasksAreOpen()
    {
        Assert.True(IsRed("rp_yz"));
        FlagStore.Instance.Reset(XGameConsts.FeatureTask, save: false);
        Assert.False(IsRed("rp_yz"));
    }

    [Fact]
    public void ARichPlayerMayImproveOpenBuildingsOnly()
    {
        Assert.False(IsRed("rp_sc_arrow"));
        (Profile.Money, Profile.Exp) = (long.MaxValue, long.MaxValue);
        Market.StateFlag = 0;
        Pool.StateFlag = 1;
        Assert.True(IsRed("rp_sc_arrow"));
        Assert.False(IsRed("rp_cy_arrow"));
    }

    [Fact]
    public void AFullyTrainedEmployeeDoesNotCall()
    {
        Employ(Pond);
        Profile.Money = long.MaxValue;
        Assert.True(IsRed("rp_worker_yz"));
        Player.Employees.Values.Single().Level = XStaticMgr.Instance.GetWorkerRow(Pond.BuildingId)!.MaxLevel;
        Assert.False(IsRed("rp_worker_yz"));
    }

    [Fact]
    public void TheAquariumCallsWhenAStandCanBeOpened()
    {
        Player.GetBuilding(RabbitEventConsts.AquariumId)!.StateFlag = 0;
        Assert.False(IsRed("rp_zhanlanguan"));
        var stand = XStaticMgr.Instance.GetFishShowRow(0, 1)!;
        (Profile.Exp, Profile.Money) = (stand.UnlockExp, stand.Cost);
        Assert.True(IsRed("rp_zhanlanguan"));
        FishLogic.UnlockShowroomSlot(0, 1);
        Assert.False(IsRed("rp_zhanlanguan"));
    }

    [Fact]
    public void ARareFishCallsUntilItIsLookedAt()
    {
        var fish = XStaticMgr.Instance.GetBuLaoRow(1)!.FishId;
        XRedPoint.Instance.AddNewFish(fish);
        XRedPoint.Instance.AddNewFish(fish);
        XRedPoint.Instance.AddNewFish(-5);
        Assert.Equal((1, true, true), (XRedPoint.Instance.NewFishCount, IsRed("rp_new_fish", fish.ToString()), IsRed("rp_new_fish_any")));
        XRedPoint.Instance.RemoveNewFish(fish);
        Assert.False(IsRed("rp_new_fish_any"));
    }
}
