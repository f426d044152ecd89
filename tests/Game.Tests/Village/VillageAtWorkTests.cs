namespace Game.Tests.Village;

/// <summary>Everybody in the village at work, on a clock without a window.</summary>
public sealed class VillageAtWorkTests : NewGameTest
{
    readonly List<string> errors = [];

    public VillageAtWorkTests()
    {
        Pool.StateFlag = 0;
        (FishPrice, MarketRate) = (1, 0);
        Log.Written += KeepErrors;
    }

    public override void Dispose()
    {
        Log.Written -= KeepErrors;
        base.Dispose();
    }

    /// <summary>Slow frames, dirt, a full pool and an empty one: all of it happens in ten hours.</summary>
    [Fact]
    public void EveryFishIsCaught_Stored_Carried_AndSold()
    {
        const int Hours = 10;
        const double LongFrame = 0.1;
        for (var i = 0; i < 3; i++) Employ(Pond, 0, (XGameConsts.AttrCatchWeight, 7), (XGameConsts.AttrLoad, 40));
        for (var i = 0; i < 2; i++) Employ(Team, 0, (XGameConsts.AttrTransportCapacity, 50), (XGameConsts.AttrSaleRate, 0));
        Pool.Attributes[XGameConsts.AttrStorageCapacity] = 300;
        var (caughtBefore, soldBefore) = (Profile.Exp, Profile.Money);
        LoadScene(XGameConsts.VillageScene);

        for (var time = 0.0; time < Hours * 3600; time += LongFrame)
        {
            Stage.Frame(LongFrame);
            BuildingLogic.TickDirtTimer((float)LongFrame);
        }

        var caught = Profile.Exp - caughtBefore;
        var carried = Pond.StaffIds.Concat(Team.StaffIds).Sum(id => Player.GetDeployedCard(id)?.Carried ?? 0);
        Assert.Equal(caught, Village.StoredFish + carried + Profile.Money - soldBefore);
        Assert.InRange(caught, 10_000, 1_000_000);
        Assert.Empty(errors);
    }

    void KeepErrors(LogEntry entry)
    {
        if (entry.Kind > LogKind.Warning) errors.Add(entry.Message + entry.Stack);
    }
}
