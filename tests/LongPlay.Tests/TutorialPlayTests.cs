namespace LongPlay.Tests;

/// <summary>Plays the tutorial from the first scene on, with a simulated player who only taps what it asks for.</summary>
public sealed class TutorialPlayTests : SaveTest
{
    /// <summary>A tutorial that takes longer counts as stuck.</summary>
    const int MaxSeconds = 40 * 60;

    /// <summary>Steps of the tutorial, see Guide3s.json. After the last one the current step is 0.</summary>
    const int SendCarrierToWork = 5, BuildAquarium = 12, Over = 0;

    /// <summary>Settings for the player's test group.</summary>
    const int NoGroup = 0, GroupB = 2;

    static int CurrentStep => XGuide.Instance.CurrentStepId;

    public override void Dispose()
    {
        base.Dispose(); // first, otherwise a group that a test has saved in its data folder would be loaded

        // one test has loaded the tables of test group B
        AnalyticsEvents.InitAbGroup(NoGroup);
        XStaticMgr.Instance.Init();
    }

    /// <summary>Players of group B have different numbers in their design tables.</summary>
    [Fact]
    public void Tutorial_LeadsToAWorkingVillage_InTestGroupB()
    {
        AnalyticsEvents.InitAbGroup(GroupB);
        Tutorial_LeadsToAWorkingVillage_EvenWithManyRestarts(MaxSeconds);
        Assert.True(AnalyticsEvents.IsGroupB);
    }

    /// <param name="secondsUntilRestart">after this time the game is ended, whatever is happening, and started again</param>
    [Theory]
    [InlineData(MaxSeconds)] // no restart
    [InlineData(17)]
    [InlineData(25)]
    public void Tutorial_LeadsToAWorkingVillage_EvenWithManyRestarts(int secondsUntilRestart)
    {
        PlayUntil(() => CurrentStep == Over, secondsUntilRestart);
        Seconds(2);

        var isNewFishShown = XUnLockFishUi.IsOpen; // may be presented at any time
        Assert.True(isNewFishShown || XMainGameNew.Instance.IsIdleInVillage());
        Assert.All(XGameConsts.GuideUnlockedFeatures, feature => Assert.True(FlagStore.Instance.IsSet(feature)));
        Assert.All(Player.Buildings.Values, building => Assert.True(building.IsOpen));
        var fishOnFirstStand = Player.GetShowroom(0)!.FishIds[0];
        Assert.Equal([fishOnFirstStand], Player.Fish!.StoredFishIds); // the player's only rare fish
        Assert.Equal(2, Player.Employees.Values.Count(employee => employee.IsDeployed)); // a fisher and a carrier
        Assert.Contains(Player.Employees.Values, employee => employee.Level > 1); // one of them has been trained
        Assert.Empty(Errors);
    }

    /// <summary>The tutorial waits in the handbook until the player trains an employee. The money offer opens on top of it.</summary>
    [Fact]
    public void PlayerWhoCannotPayForTheFirstTraining_IsOfferedMoney_AndCanGoOn()
    {
        PlayUntil(() => Player.Profile?.Money > 0 && Stage.Find<EmployeeUi>() != null); // the handbook is open
        Player.Profile!.Money = 0;
        PlayUntil(() => Stage.Find<GetMoneyUi>() != null); // the offer
        PlayUntil(() => CurrentStep == Over);
    }

    /// <summary>The fish of the first trip may have escaped or have been sold.</summary>
    [Fact]
    public void PlayerWithoutARareFish_GetsOneForTheAquarium()
    {
        PlayUntil(() => CurrentStep == BuildAquarium);
        foreach (var fish in Player.Fish!.StoredFishIds.ToArray()) FishLogic.SellRareFish(fish);
        PlayUntil(() => CurrentStep == Over);
    }

    [Fact]
    public void CarrierWhoIsAtWorkAlready_DoesNotBlockTheStepThatSendsHimThere()
    {
        PlayUntil(() => CurrentStep == SendCarrierToWork);

        // the player sends him there before the tutorial asks for it
        var carrier = Player.Employees.Values.Single(employee => !employee.IsDeployed);
        var result = EmployeeService.Assign(carrier.Id, slot: 0);
        Assert.Equal(Done, result);

        PlayUntil(() => CurrentStep == SendCarrierToWork + 1);
    }

    /// <summary>
    /// While the player taps away the cards of the catch, the button for the triple sale appears under his finger. The tutorial asks for it
    /// next, but he may press it too early.
    /// </summary>
    /// <param name="pause">seconds from one tap to the next</param>
    [Theory]
    [InlineData(0.4)]
    [InlineData(0.8)]
    public void HastyTapsThroughTheResultsOfATrip_DoNotBlockTheTutorial(double pause)
    {
        PlayUntil(() => Stage.Find<GetFishJieSuanUi>() != null);
        var stepOfTrip = CurrentStep;
        for (var taps = 0; taps < 200 && Stage.Find<GetFishJieSuanUi>() is { } results; taps++)
        {
            var isCardShown = results.RareContinueButton.Object.IsActive;
            var button = isCardShown ? results.RareContinueButton : results.TripleSaleButton;
            Testing.Player.TapAt(Testing.Player.PlaceOf(button.Object));
            Testing.Player.Wait(pause);
        }
        PlayUntil(() => CurrentStep > stepOfTrip);
    }

    /// <summary>Does what the tutorial asks for until the condition is met. Fails the test if that takes too long.</summary>
    /// <param name="secondsUntilRestart">
    /// After this time the game ends and starts again; each time it then runs a second longer. It is alternately killed and quit.
    /// </param>
    void PlayUntil(Func<bool> isReached, int secondsUntilRestart = MaxSeconds)
    {
        const double step = 0.1;
        if (Scenes.Current == "") StartGame();
        var secondsSinceStart = 0.0;
        for (double secondsLeft = MaxSeconds; !isReached(); secondsLeft -= step)
        {
            Assert.True(secondsLeft > 0, $"stuck in step {CurrentStep} of the tutorial, with a total catch of {Player.Profile?.Exp}斤");
            if (Stage.Find<GuideUi>()?.Hand.GetInChildren<Image>() is { } hand) AssertIsOnScreen(hand);
            DoWhatIsAsked();
            Testing.Player.Wait(step);
            secondsSinceStart += step;
            if (secondsSinceStart < secondsUntilRestart) continue;

            // the game ends and starts again
            secondsSinceStart = 0;
            secondsUntilRestart++;
            var isKilled = secondsUntilRestart % 2 == 1;
            if (!isKilled) Stage.Quit();
            Restart();
            StartGame();
        }
    }

    static void AssertIsOnScreen(Image image)
    {
        var centre = Testing.Player.PlaceOf(image.Object);
        var margin = image.Rect.Width / 2;
        Assert.InRange(centre.X, margin, Screen.Width - margin);
        Assert.InRange(centre.Y, margin, Screen.Height - margin);
    }

    static void StartGame()
    {
        Scenes.Register("start", () => new SceneObject("XMain").Add<XMain>());
        Scenes.Load("start");
        Seconds(3);
    }

    /// <summary>Taps what the tutorial highlights or, without a highlight, closes panels and plays the net trip.</summary>
    static void DoWhatIsAsked()
    {
        var castButton = Angler.Hud?.CastButton.Object;
        var next = RunningGame.TutorialTarget
            ?? Stage.Find<GetWorkerUi>()?.CloseButton.Object
            ?? Stage.Find<UnLockFishUi>()?.CloseButton.Object
            ?? Stage.Find<GetMoneyUi>()?.CloseButton.Object
            ?? Stage.Find<BuildingUiBaseCommom>()?.CloseButton.Object
            ?? (castButton is { IsActive: true } ? castButton : null);
        if (next != null) Testing.Player.TapAt(Testing.Player.PlaceOf(next)); // may come too early, like the taps of real players
        else if (Angler.Hud != null) Angler.Act();
    }
}
