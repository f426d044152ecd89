namespace Game.Tests.Staff;

/// <summary>Tests the two kinds of fishers without a boat. The village does not use them, but they must still work.</summary>
public sealed class OlderFisherTests : NewGameTest
{
    static readonly Vector3 water = new(5, 0, 0), pool = new(0, 0, -5);

    /// <summary>Speeds of the employee; 1 is normal.</summary>
    const float WalkSpeed = 1.5f, ScoopSpeed = 2;

    /// <summary>An employee who walks 50 % faster than others, scoops twice as fast, and can carry 3 斤.</summary>
    readonly DeployedEmployeeCard card;

    public OlderFisherTests()
    {
        card = Employ(Pond, (XGameConsts.AttrMoveSpeed, 50), (XGameConsts.AttrCatchSpeed, 100), (XGameConsts.AttrLoad, 3.9f));
    }

    [Fact]
    public void FisherOnAPath_ShowsTheCatchInABasketAndFollowsASpeedUp()
    {
        var fisher = XEmpolyeeYangyu.Create(card.EmployeeId, place: default, water, pool, slot: 0)!;

        // the basket shows a fish while the fisher carries something
        Seconds(1);
        var fishInBasket = fisher.Object.GetInChildren<WorkerComp>()!.AttachPoints[0].Children.Single();
        Assert.False(fishInBasket.IsActive);
        card.Carried = 1;
        Frames(2);
        Assert.True(fishInBasket.IsActive);

        // the speed-up makes the fisher walk and work faster
        const float speedUp = 2;
        XMainGameNew.Instance.SpeedFactor = speedUp;
        Frames(2);
        Assert.Equal(speedUp * WalkSpeed, fisher.GetMoveSpeed());
        Assert.Equal(speedUp * ScoopSpeed, fisher.GetScoopSpeed());
        fisher.Begin(FisherActionState.Spraying);
        Assert.Equal(speedUp, fisher.Anim!.Speed);
        Assert.Empty(Errors);
    }

    [Fact]
    public void FisherWithoutAPath_StandsIdleWalksAndTurnsToTheWork()
    {
        var fisher = XEmpolyeeYangyuOld.Create(
            card.EmployeeId, place: default, storage: pool, scoopLookPoint: water, releaseLookPoint: pool, slot: 0)!;

        // two idle animations take turns
        var animations = new HashSet<string>();
        for (var i = 0; i < 60; i++)
        {
            Seconds(0.5);
            animations.Add(fisher.Anim!.CurrentState);
        }
        Assert.Equal(["idle_1", "idle_2"], animations.Order());

        // a distance of 3 takes two seconds at a speed of 1.5
        var hasArrived = false;
        fisher.MoveTo(new(0, 0, 3), () => hasArrived = true);
        Seconds(1.8);
        Assert.False(hasArrived);
        Seconds(0.4);
        Assert.True(hasArrived);

        // turns back to the storage pool, to put fish into it
        fisher.ResetPose(work: XGameConsts.AnimReleaseFish);
        Assert.Equal(-1, fisher.Object.Forward.Z, 0.01f);

        Assert.False(fisher.IsFull);
        card.Carried = 3;
        Assert.True(fisher.IsFull);
        Assert.Empty(Errors);
    }
}
