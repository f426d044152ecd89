namespace Game.Tests.Staff;

/// <summary>Fishers from the time before the boats. The village has none, but they still know how to stand and walk.</summary>
public sealed class OlderFisherTests : NewGameTest
{
    static readonly Vector3 water = new(5, 0, 0), pool = new(0, 0, -5);

    readonly DeployedEmployeeCard card;

    public OlderFisherTests() => card = Employ(Pond, carried: 0, (XGameConsts.AttrMoveSpeed, 50), (XGameConsts.AttrCatchSpeed, 100), (XGameConsts.AttrLoad, 3.9f));

    [Fact]
    public void OneCarriesTheCatchOnTheBack()
    {
        var fisher = XEmpolyeeYangyu.Create(card.EmployeeId, default, water, pool, slot: 0)!;
        Seconds(1);
        var basket = fisher.Object.GetInChildren<WorkerComp>()!.AttachPoints[0].Children.Single();
        Assert.False(basket.IsActive);
        card.Carried = 1;
        Frames(2);
        Assert.True(basket.IsActive);

        XMainGameNew.Instance.SpeedFactor = 2;
        Frames(2);
        Assert.Equal((3, 4), (fisher.GetMoveSpeed(), fisher.GetScoopSpeed()));
        fisher.Begin(FisherActionState.Spraying);
        Assert.Equal(2, fisher.Anim!.Speed);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheOtherFindsTheWayAndTurnsToTheWork()
    {
        var fisher = XEmpolyeeYangyuOld.Create(card.EmployeeId, default, pool, water, pool, slot: 0)!;
        var states = new HashSet<string>();
        for (var i = 0; i < 60; i++)
        {
            Seconds(0.5);
            states.Add(fisher.Anim!.CurrentState);
        }
        Assert.Equal(["idle_1", "idle_2"], states.Order());

        var hasArrived = false;
        fisher.MoveTo(new(0, 0, 3), () => hasArrived = true);
        Seconds(1.8);
        Assert.False(hasArrived);
        Seconds(0.4);
        Assert.True(hasArrived);
        fisher.ResetPose(XGameConsts.AnimReleaseFish);
        Assert.Equal(-1, fisher.Object.Forward.Z, 0.01f);
        (card.Carried, var wasFull) = (3, fisher.IsFull);
        Assert.Equal((false, true), (wasFull, fisher.IsFull));
        Assert.Empty(Errors);
    }
}
