namespace Game.Tests.Economy;

public sealed class SeaTests : NewGameTest
{
    [Fact]
    public void SeasOpenOneAfterTheOther_WhenNothingElseIsGoingOn()
    {
        Profile.Exp = XStaticMgr.Instance.GetSeaRow(2)!.UnlockExp;
        Assert.Equal(-1, FishLogic.CanUnlockNextSea().Status);
        FlagStore.Instance.Set("开启新海域", save: false);
        Assert.Equal(new(0, 1), FishLogic.CanUnlockNextSea());
        Player.SecretTrader!.Active = 1;
        Assert.Equal(-1, FishLogic.CanUnlockNextSea().Status);
        Player.SecretTrader.Active = 0;

        FishLogic.UnlockNextSea();
        Assert.Equal((2, 10, 10010), (Fish.CurrentSea, Fish.UnlockedFishIds.Count, Fish.CurrentFishId));
        Assert.Equal(new(0, 0), FishLogic.CanUnlockNextSea());
        while (FishLogic.UnlockNextSea() == 0)
        {
        }
        Assert.Equal((XStaticMgr.Instance.GetAllSeaRows().Count, -1), (Fish.CurrentSea, FishLogic.CanUnlockNextSea().Status));
    }

    [Fact]
    public void StoriesComeInOrder_AndPayTheAnswerThatWasGiven()
    {
        var story = XStaticMgr.Instance.GetEventRow(1)!;
        Profile.Exp = story.UnlockExp - 1;
        Assert.Equal((0, 0), (FishLogic.GetReadyEventIndex(), Fish.CurrentEventId));
        Profile.Exp++;
        Assert.Equal((1, 1), (FishLogic.GetReadyEventIndex(), Fish.CurrentEventId));
        Assert.Equal((-1, 0, -1), (FishLogic.ClaimEventReward(2), FishLogic.ClaimEventReward(1), FishLogic.ClaimEventReward(1)));
        Assert.Equal((story.SecondChoiceMoney, 2), (Profile.Money, Fish.CurrentEventId));
        Profile.Exp = long.MaxValue;
        while (FishLogic.GetReadyEventIndex() > 0) FishLogic.ClaimEventReward(0);
        Assert.Null(XStaticMgr.Instance.GetEventRow(Fish.CurrentEventId));
    }

    [Fact]
    public void ASpeciesIsNewOnce()
    {
        Assert.Equal((0, -1, -1), (FishLogic.MarkFishSeen(10001), FishLogic.MarkFishSeen(10001), FishLogic.MarkFishSeen(10006)));
    }
}
