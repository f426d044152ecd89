namespace Game.Tests.Panels;

/// <summary>Tests the column of festival buttons on the HUD of the village.</summary>
public sealed class FestivalButtonTests : StageTest
{
    static NewMainUi CreateHud() => Resources.Load<Template>(XGameConsts.UiNewMain)!.Make("new_main_ui").Get<NewMainUi>()!;

    [Fact]
    public void HiddenButtons_LeaveNoGapInTheColumn()
    {
        // a single button is at the top of the column, although others would come before it
        var hud = CreateHud();
        var springButton = hud.FestivalButtons[Spring2023Logic].Root;
        var plantingButton = hud.FestivalButtons[ZhiShu2023Logic].Root;
        plantingButton.SetActive(true);
        Frames();
        var topY = plantingButton.Position.Y;

        // another button appears above it, and moves it down by more than its height
        springButton.SetActive(true);
        Frames();
        Assert.Equal(topY, springButton.Position.Y);
        Assert.True(plantingButton.Position.Y + plantingButton.Get<Rect>()!.Height < topY);
    }

    /// <summary>The settings can move several festivals to the same dates.</summary>
    [Fact]
    public void AllButtonsTogether_CoverNeitherTheSecretBuyerNorTheRadar()
    {
        var hud = CreateHud();
        var buttons = hud.FestivalButtons.Values.Select(view => view.Root).ToList();
        buttons.ForEach(button => button.SetActive(true));
        Frames();

        var secretBuyer = hud.TraderWidget;
        var radar = hud.GiantWidgetObject; // announces a giant
        foreach (var button in buttons)
        {
            var height = button.Get<Rect>()!.Height;
            Assert.True(MathF.Abs(button.Position.Y - secretBuyer.Position.Y) > height);
            Assert.True(MathF.Abs(button.Position.Y - radar.Position.Y) > height);
        }
    }
}
