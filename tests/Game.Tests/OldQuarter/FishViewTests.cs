namespace Game.Tests.OldQuarter;

/// <summary>The tank with a fish to be admired.</summary>
public sealed class FishViewTests : OldQuarterTest
{
    static GuanShangMainUi Hud => Stage.Find<GuanShangMainUi>()!;
    static bool IsLarge => Stage.Find<GuanShangGame>()!.Turntable.Children[0].IsActive;

    [Fact]
    public void EveryVisitShowsTheOtherFish()
    {
        var names = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            Follow(Signs.ShangYuButton);
            names.Add(Hud.NameText.Value);
            Follow(Hud.BackButton);
        }
        Assert.Equal(["红鲤", "白鲤", "红鲤"], names);
    }

    /// <summary>The fish may swim behind the button that sends it away.</summary>
    [Fact]
    public void TheFishComesNearWhenItIsTapped_AndGoesAway()
    {
        Follow(Signs.ShangYuButton);
        var fish = Stage.Find<GuanShangFish>()!.TapRelay;
        Testing.Player.Tap(fish);
        Assert.Equal((true, false), (IsLarge, Hud.BackButton.Object.IsActive));
        Hud.CloseUpCloseButton.Object.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(fish.Object.Position), 0);
        Testing.Player.Tap(Hud.CloseUpCloseButton);
        Seconds(1);
        Assert.Equal((false, true), (IsLarge, Hud.BackButton.Object.IsActive));
    }
}
