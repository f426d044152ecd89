namespace Game.Tests.Economy;

/// <summary>Tests new seas with their species, and the stories that people tell the player.</summary>
public sealed class SeaTests : NewGameTest
{
    [Fact]
    public void SeasOpenOneAfterTheOther_ButNotWhileTheSecretBuyerIsHere()
    {
        Profile.Exp = XStaticMgr.Instance.GetSeaRow(2)!.UnlockExp;
        Assert.Equal(Refused, FishLogic.CanUnlockNextSea().Status); // the tutorial has not switched the feature on yet
        FlagStore.Instance.Set(XGameConsts.FeatureNewSea, save: false);
        Assert.Equal(new(Done, Ready: 1), FishLogic.CanUnlockNextSea());
        Player.SecretTrader!.Active = 1;
        Assert.Equal(Refused, FishLogic.CanUnlockNextSea().Status);
        Player.SecretTrader.Active = 0;

        // each sea brings new species, and the boats catch the newest one
        FishLogic.UnlockNextSea();
        Assert.Equal(2, Fish.CurrentSea);
        var newSpecies = new PackedList<int>(XStaticMgr.Instance.GetSeaRow(2)!.FishIds).Items;
        Assert.Equal(newSpecies, Fish.UnlockedFishIds.TakeLast(newSpecies.Count));
        Assert.Equal(newSpecies[^1], Fish.CurrentFishId);
        Assert.Equal(new(Done, Ready: 0), FishLogic.CanUnlockNextSea()); // the third sea needs a larger catch

        int result;
        do result = FishLogic.UnlockNextSea();
        while (result == Done);
        Assert.Equal(XStaticMgr.Instance.GetAllSeaRows().Count, Fish.CurrentSea);
        Assert.Equal(Refused, FishLogic.CanUnlockNextSea().Status);
    }

    [Fact]
    public void StoriesComeInOrder_AndPayForTheChosenAnswer()
    {
        const int none = 0;
        var story = XStaticMgr.Instance.GetEventRow(1)!;
        Profile.Exp = story.UnlockExp - 1;
        var readyStory = FishLogic.GetReadyEventIndex();
        Assert.Equal(none, readyStory);
        Assert.Equal(none, Fish.CurrentEventId);

        Profile.Exp = story.UnlockExp;
        readyStory = FishLogic.GetReadyEventIndex();
        Assert.Equal(1, readyStory);
        Assert.Equal(1, Fish.CurrentEventId);

        var result = FishLogic.ClaimEventReward(choice: 2);
        Assert.Equal(Refused, result); // the only valid answers are 0 and 1
        result = FishLogic.ClaimEventReward(choice: 1);
        Assert.Equal(Done, result);
        Assert.Equal(story.SecondChoiceMoney, Profile.Money);
        Assert.Equal(2, Fish.CurrentEventId);
        result = FishLogic.ClaimEventReward(choice: 1);
        Assert.Equal(Refused, result); // the second story needs a larger catch

        // with a larger catch, all the other stories follow
        Profile.Exp = long.MaxValue;
        while (FishLogic.GetReadyEventIndex() != none) FishLogic.ClaimEventReward(choice: 0);
        Assert.Null(XStaticMgr.Instance.GetEventRow(Fish.CurrentEventId));
    }

    [Fact]
    public void SpeciesOfAnOpenSea_IsNewOnlyOnce()
    {
        var result = FishLogic.MarkFishSeen(10001);
        Assert.Equal(Done, result);
        result = FishLogic.MarkFishSeen(10001);
        Assert.Equal(Refused, result);
        result = FishLogic.MarkFishSeen(10006); // lives in the second sea
        Assert.Equal(Refused, result);
    }
}
