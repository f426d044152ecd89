namespace Game.Tests.Panels;

/// <summary>Tests the column of festival buttons on the HUD of the village.</summary>
public sealed class FestivalButtonTests : StageTest
{
    static NewMainUi CreateHud() => Resources.Load<Template>(XGameConsts.UiNewMain)!.Make("new_main_ui").Get<NewMainUi>()!;

    [Fact]
    public void HiddenButtons_LeaveNoGapInTheColumn()
    {
        var hud = CreateHud();
        var springButton = hud.FestivalButtons[Spring2023Logic].Root;
        var plantingButton = hud.FestivalButtons[ZhiShu2023Logic].Root;

        plantingButton.SetActive(true);
        Frames();
        var topY = plantingButton.Position.Y;

        // another button appears above it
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

        foreach (var visitor in new[] { hud.TraderWidget, hud.GiantWidgetObject })
            Assert.All(buttons, button =>
            {
                var distance = MathF.Abs(button.Position.Y - visitor.Position.Y);
                Assert.True(distance > button.Get<Rect>()!.Height);
            });
    }
}
