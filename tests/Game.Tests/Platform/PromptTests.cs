namespace Game.Tests.Platform;

public sealed class PromptTests : SaveTest
{
    readonly List<string> heard = [];

    [Fact]
    public void ARatingIsThankedForOnce_AndTheGiftIsWhatWasPromised()
    {
        new PlayerProfile().ResetDefaults();
        Player.Profile!.Exp = 100;
        XAppRatingUi.Show(() => heard.Add("closed"));
        Seconds(0.5);
        Player.Profile.Exp = 900;
        var view = Stage.Find<AppRatingUi>()!;
        Assert.Equal("500", view.MoneyText.Value);
        for (var presses = 0; presses < 2; presses++) view.RateButton.Click();
        view.CloseButton.Click();
        Seconds(0.5);
        Assert.Equal((500, 1), (Player.Profile.Money, Stage.FindAll<DuihuanMoneyUi>().Count()));
        Assert.Equal(["closed"], heard);
    }

    [Fact]
    public void TheNoticeAboutTheSaveCanBePutAway()
    {
        var place = new SceneObject("place") { LocalScale = new Vector3(2) }.Add<LoadGuideCheck>();
        Seconds(0.5);
        Testing.Player.Tap(Stage.Find<GuideCheckPrivateUi>()!.OkButton);
        Frames();
        Assert.Empty(place.Object.Children);
    }

    [Fact]
    public void APingThatFailsIsToldAndDoesNotStopTheNext()
    {
        const string nobody = "nobody.invalid";
        TesselPing.Ping(nobody, _ => throw new InvalidOperationException("The caller has a fault."));
        TesselPing.Ping(nobody, _ => heard.Add("ignored"));
        Seconds(3);
        TesselPing.Ping(nobody, milliseconds => heard.Add($"{milliseconds}"));
        Seconds(25);
        Assert.Equal(["-1"], heard);
    }
}
