namespace Game.Tests.Platform;

public sealed class PromptTests : SaveTest
{
    [Fact]
    public void RatingTheGame_GivesThePromisedMoneyOnce()
    {
        new PlayerProfile().ResetDefaults();
        const int totalCatch = 100, promisedMoney = 5 * totalCatch;
        Player.Profile!.Exp = totalCatch;
        var closings = 0;
        XAppRatingUi.Show(onClosed: () => closings++);
        Seconds(0.5);
        var view = Stage.Find<AppRatingUi>()!;
        Assert.Equal($"{promisedMoney}", view.MoneyText.Value);

        Player.Profile.Exp = 900; // what is caught in the meantime changes nothing
        view.RateButton.Click();
        view.RateButton.Click(); // does nothing: the first click has closed the panel
        view.CloseButton.Click();
        Seconds(0.5);
        Assert.Equal(promisedMoney, Player.Profile.Money);
        Assert.Single(Stage.FindAll<DuihuanMoneyUi>()); // the gift panel
        Assert.Equal(1, closings);
    }

    [Fact]
    public void NoticeAboutTheSave_ClosesWhenThePlayerTapsOk()
    {
        var loader = new SceneObject("loader") { LocalScale = new Vector3(2) }.Add<LoadGuideCheck>();
        Seconds(0.5);
        Assert.Equal(Vector3.One, loader.Object.LocalScale); // otherwise the notice would be too large

        Testing.Player.Tap(Stage.Find<GuideCheckPrivateUi>()!.OkButton);
        Frames();
        Assert.Empty(loader.Object.Children);
    }

    [Fact]
    public void FailedPing_ReportsMinusOne_AndDoesNotBlockTheNext()
    {
        const string unknownAddress = "nobody.invalid";
        var results = new List<int>();

        // a ping whose callback throws, and one that comes too early
        TesselPing.Ping(unknownAddress, _ => throw new InvalidOperationException("The caller has a fault."));
        TesselPing.Ping(unknownAddress, _ => Assert.Fail("Another ping is running, so this one must be ignored."));
        Seconds(3); // the first ping has a timeout of 2 seconds

        // the next ping runs all the same, and reports its failure
        TesselPing.Ping(unknownAddress, results.Add);
        Seconds(25); // later pings have a timeout of 20 seconds
        Assert.Equal([-1], results);
    }
}
