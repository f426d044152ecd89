namespace Game.Tests.Ui;

public sealed class FlightTests : StageTest
{
    int landed, ended;

    void FlyCoins(int count) => XFlyeffUi.Show(
        "money", new SceneObject("chest"), new SceneObject("counter") { LocalPosition = new Vector3(-480, 886, 0) },
        count: count, onEach: () => landed++, onDone: () => ended++);

    [Fact]
    public void CoinsLandOneAfterTheOther_AndOnlyThenTheCounterRises()
    {
        FlyCoins(8);
        Seconds(0.85);
        Assert.Equal(0, landed);
        Seconds(0.35);
        Assert.InRange(landed, 4, 7);
        Assert.Equal(0, ended);
        Seconds(0.15);
        Assert.Equal((7, 1), (landed, ended));
        Assert.Null(Stage.Find<XFlyeffUi>());
    }

    [Fact]
    public void WithNothingToFlyItIsOverAtOnce()
    {
        FlyCoins(0);
        Assert.Equal((0, 1), (landed, ended));
        Assert.Null(Stage.Find<XFlyeffUi>());
    }

    [Fact]
    public void AThingHopsOntoItsTargetInAnArc()
    {
        var target = new SceneObject("pool") { LocalPosition = new Vector3(3, 0, 0) };
        var fish = new SceneObject("fish");
        XTweenCurveMoveToTarget.Create(fish, new SceneObject("boat"), target, duration: 1, arcHeight: 2, delay: 0.5f);
        Seconds(0.4);
        Assert.False(fish.IsActive);
        Seconds(0.8);
        Assert.Equal(2, fish.Position.Y, 0.05f);
        Assert.Equal(2.1f, fish.Position.X, 0.2f);
        Seconds(0.4);
        Assert.False(fish.IsAlive());
    }

    [Fact]
    public void AThingWithNothingToLandOnIsNotLeftBehind()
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
