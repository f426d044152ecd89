namespace Game.Tests.Progress;

/// <summary>Tests when badges are shown: the red dots on buttons, and the upgrade arrows on buildings.</summary>
public sealed class RedPointTests : NewGameTest
{
    static bool IsShown(string badge, params string[] arguments) => XRedPoint.Instance.IsRed(badge, arguments);

    public RedPointTests() => FlagStore.Instance.Set(XGameConsts.FeatureTask, save: false);

    [Fact]
    public void Badges_AreHiddenUntilTheTasksAreUnlocked()
    {
        Assert.True(IsShown(BadgeKeys.Pond)); // the fish pond has a free staff slot

        FlagStore.Instance.Reset(XGameConsts.FeatureTask, save: false); // the tasks are locked again
        Assert.False(IsShown(BadgeKeys.Pond));
    }

    [Fact]
    public void UpgradeArrows_AppearOnOpenBuildingsThatThePlayerCanImprove()
    {
        Market.StateFlag = 0; // open
        Pool.StateFlag = 1; // locked
        Assert.False(IsShown(BadgeKeys.MarketArrow)); // the next level needs money and a larger catch

        Profile.Money = long.MaxValue;
        Profile.Exp = long.MaxValue;
        Assert.True(IsShown(BadgeKeys.MarketArrow));
        Assert.False(IsShown(BadgeKeys.PoolArrow));
    }

    [Fact]
    public void TrainingBadge_IsHiddenWhenTheOnlyFisherHasTheHighestLevel()
    {
        Employ(Pond);
        Profile.Money = long.MaxValue;
        Assert.True(IsShown(BadgeKeys.TrainFisher));

        var highestLevel = XStaticMgr.Instance.GetWorkerRow(Pond.BuildingId)!.MaxLevel;
        Player.Employees.Values.Single().Level = highestLevel;
        Assert.False(IsShown(BadgeKeys.TrainFisher));
    }

    [Fact]
    public void AquariumBadge_IsShownWhileThePlayerCanBuyADisplayStand()
    {
        Player.GetBuilding(RabbitEventConsts.AquariumId)!.StateFlag = 0; // open
        Assert.False(IsShown(BadgeKeys.Aquarium));

        var stand = XStaticMgr.Instance.GetFishShowRow(showroom: 0, slot: 1)!;
        Profile.Exp = stand.UnlockExp;
        Profile.Money = stand.Cost;
        Assert.True(IsShown(BadgeKeys.Aquarium));

        FishLogic.UnlockShowroomSlot(showroomId: 0, slot: 1);
        Assert.False(IsShown(BadgeKeys.Aquarium));
    }

    [Fact]
    public void NewFishBadge_IsShownUntilThePlayerLooksAtTheFish()
    {
        var fishId = XStaticMgr.Instance.GetBuLaoRow(1)!.FishId;
        XRedPoint.Instance.AddNewFish(fishId);
        XRedPoint.Instance.AddNewFish(fishId); // counts once
        XRedPoint.Instance.AddNewFish(-5); // unknown fish do not count
        Assert.Equal(1, XRedPoint.Instance.NewFishCount);
        Assert.True(IsShown(BadgeKeys.NewFish, fishId.ToString()));
        Assert.True(IsShown(BadgeKeys.AnyNewFish));

        XRedPoint.Instance.RemoveNewFish(fishId);
        Assert.False(IsShown(BadgeKeys.AnyNewFish));
    }
}
