namespace Game.Tests.Economy;

/// <summary>Tests new seas with their species, and the stories that people tell the player.</summary>
public sealed class SeaTests : NewGameTest
{
    [Fact]
    public void SeasOpenOneAfterTheOther_ButNotWhileTheSecretBuyerIsHere()
    {
        // the total catch is large enough for the second sea, but the tutorial has not switched the feature on yet
        Profile.Exp = XStaticMgr.Instance.GetSeaRow(2)!.UnlockExp;
        Assert.Equal(Refused, FishLogic.CanUnlockNextSea().Status);
        FlagStore.Instance.Set(XGameConsts.FeatureNewSea, save: false);
        Assert.Equal(new(Done, Ready: 1), FishLogic.CanUnlockNextSea());

        // the secret buyer comes and leaves again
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

        // after the last sea there is nothing more to open (UnlockNextSea does not check the catch)
        int result;
        do result = FishLogic.UnlockNextSea();
        while (result == Done);
        Assert.Equal(XStaticMgr.Instance.GetAllSeaRows().Count, Fish.CurrentSea);
        Assert.Equal(Refused, FishLogic.CanUnlockNextSea().Status);
    }

    [Fact]
    public void StoriesComeInOrder_AndPayForTheChosenAnswer()
    {
        // the total catch is 1 too small for the first story
        const int none = 0;
        var story = XStaticMgr.Instance.GetEventRow(1)!;
        Profile.Exp = story.UnlockExp - 1;
        var readyStory = FishLogic.GetReadyEventIndex();
        Assert.Equal(none, readyStory);
        Assert.Equal(none, Fish.CurrentEventId);

        // now it is large enough
        Profile.Exp = story.UnlockExp;
        readyStory = FishLogic.GetReadyEventIndex();
        Assert.Equal(1, readyStory);
        Assert.Equal(1, Fish.CurrentEventId);

        // the player chooses the second answer; the only valid ones are 0 and 1
        var result = FishLogic.ClaimEventReward(choice: 2);
        Assert.Equal(Refused, result);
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
        const int fishOfFirstSea = 10001, fishOfSecondSea = 10006;
        var result = FishLogic.MarkFishSeen(fishOfFirstSea);
        Assert.Equal(Done, result);
        result = FishLogic.MarkFishSeen(fishOfFirstSea);
        Assert.Equal(Refused, result); // no longer new

        // the second sea is not open yet
        result = FishLogic.MarkFishSeen(fishOfSecondSea);
        Assert.Equal(Refused, result);
    }
}
