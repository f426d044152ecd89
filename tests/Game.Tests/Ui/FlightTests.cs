namespace Game.Tests.Ui;

/// <summary>Tests coins that fly across the screen, and objects that are thrown through the world.</summary>
public sealed class FlightTests : StageTest
{
    int landedCoins, endedFlights;

    void FlyCoins(int count) => XFlyeffUi.Show(
        "money", new SceneObject("chest"), new SceneObject("counter") { LocalPosition = new Vector3(-480, 886, 0) },
        count: count, onEach: () => landedCoins++, onDone: () => endedFlights++);

    [Fact]
    public void CoinsLandOneAfterTheOther_AndTheLastOneEndsTheFlight()
    {
        // the first coin lands after 0.9 seconds, and the others follow every 0.05 seconds
        FlyCoins(8);
        Seconds(0.85);
        Assert.Equal(0, landedCoins);
        Seconds(0.35);
        Assert.InRange(landedCoins, 4, 7);
        Assert.Equal(0, endedFlights);

        Seconds(0.15);
        Assert.Equal(7, landedCoins); // the last coin counts as the end of the flight
        Assert.Equal(1, endedFlights);
        Assert.Null(Stage.Find<XFlyeffUi>());
    }

    [Fact]
    public void FlightWithoutCoins_EndsAtOnce()
    {
        FlyCoins(0);
        Assert.Equal(0, landedCoins);
        Assert.Equal(1, endedFlights);
        Assert.Null(Stage.Find<XFlyeffUi>());
    }

    [Fact]
    public void ThrownObject_FliesInAnArcToItsTarget()
    {
        var target = new SceneObject("pool") { LocalPosition = new Vector3(3, 0, 0) };
        var fish = new SceneObject("fish");
        XTweenCurveMoveToTarget.Create(fish, new SceneObject("boat"), target, duration: 1, arcHeight: 2, delay: 0.5f);
        Seconds(0.4);
        Assert.False(fish.IsActive);

        // the flight begins after 0.5 seconds, takes a second, and is at the top of its arc after 70 % of that: at 1.2 seconds
        Seconds(0.8);
        Assert.Equal(2, fish.Position.Y, 0.05f);
        Assert.Equal(0.7f * 3, fish.Position.X, 0.2f);

        Seconds(0.4);
        Assert.False(fish.IsAlive());
    }

    [Fact]
    public void ThrownObject_IsDestroyedWithItsTarget()
    {
        var target = new SceneObject("boat");
        var fish = new SceneObject("fish");
        XTweenCurveMoveToTarget.Create(fish, new SceneObject("pool"), target, duration: 1, arcHeight: 2);
        Seconds(0.3);
        target.Destroy();
        Frames(2);
        Assert.False(fish.IsAlive());
    }
}
