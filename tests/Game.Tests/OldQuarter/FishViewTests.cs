namespace Game.Tests.OldQuarter;

/// <summary>Tests the fish viewer: a fish swims in a tank, and a tap on it opens a close-up.</summary>
public sealed class FishViewTests : OldQuarterTest
{
    static GuanShangMainUi Hud => Stage.Find<GuanShangMainUi>()!;
    static bool IsCloseUpShown => Stage.Find<GuanShangGame>()!.Turntable.Children[0].IsActive;

    [Fact]
    public void EachVisit_ShowsTheOtherOfTwoFish()
    {
        var names = new List<string>();
        for (var visit = 0; visit < 3; visit++)
        {
            TapAndChangeScene(Menu.ShangYuButton); // leads to the fish viewer
            names.Add(Hud.NameText.Value);
            TapAndChangeScene(Hud.BackButton);
        }
        Assert.Equal(["红鲤", "白鲤", "红鲤"], names); // the red carp, the white one, and the red one again
    }

    [Fact]
    public void CloseUp_OpensByATapOnTheFishAndClosesByItsButton()
    {
        TapAndChangeScene(Menu.ShangYuButton); // leads to the fish viewer
        var fish = Stage.Find<GuanShangFish>()!.TapRelay;
        Testing.Player.Tap(fish);
        Assert.True(IsCloseUpShown);
        Assert.False(Hud.BackButton.Object.IsActive);

        // the button must work even while the fish swims behind it
        var fishPosition = GameUtils.WorldToCanvasPosition(fish.Object.Position);
        Hud.CloseUpCloseButton.Object.LocalPosition = new Vector3(fishPosition, 0);
        Testing.Player.Tap(Hud.CloseUpCloseButton);
        Seconds(1);
        Assert.False(IsCloseUpShown);
        Assert.True(Hud.BackButton.Object.IsActive);
    }
}
