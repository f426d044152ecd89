namespace LongPlay.Tests;

/// <summary>
/// Plays with random input, like an impatient player: taps what has only just appeared or is still covered, taps again where something was,
/// swipes, and ends the game at any moment. Employees are never taken off their work, though, because a village without them rightly stands
/// still.
/// </summary>
public sealed class HastyPlayerTests : SaveTest
{
    const double FrameSeconds = 0.05;

    /// <summary>How long the player waits for a way out. Some steps of the tutorial wait until the village has caught enough.</summary>
    const double MaxWaitSeconds = 30 * 60;

    /// <summary>Buttons and buildings that open a panel.</summary>
    static readonly string[] panelOpeners =
    [
        "new_main_ui/Group/bottom/HireButton",
        "new_main_ui/Group/bottom/HandbookButton",
        "new_main_ui/Group/top/BarButton",
        "new_main_ui/Group/right/CatchButton",
        $"village/building {RabbitEventConsts.FishPondId}/tap area",
        $"village/building {RabbitEventConsts.StoragePoolId}/tap area",
        $"village/building {RabbitEventConsts.TransportTeamId}/tap area",
        $"village/building {RabbitEventConsts.FishMarketId}/tap area",
    ];

    Random random = new(0);
    HashSet<SceneObject> knownButtons = [];
    Vector2 lastTap;

    static XGuide Guide => XGuide.Instance;
    static XMainGameNew Game => XMainGameNew.Instance;
    static bool IsTutorialOver => Guide.CurrentStepId == 0;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void RandomInput_NeitherBlocksTheGame_NorLosesAnything(int seed)
    {
        const int rounds = 25;
        random = new Random(seed);
        StartGame();
        for (var round = 0; round < rounds; round++)
        {
            var tutorialStep = Guide.CurrentStepId;
            var actions = random.Next(20, 200);
            for (var i = 0; i < actions; i++) ActAtRandom();
            if (random.Next(3) == 0) EndAndRestartGame();
            CalmDown(tutorialStep);
            if (IsTutorialOver) AssertEverythingAnswers();
            Assert.Empty(Errors);
        }
        Assert.True(IsTutorialOver);
    }

    // ---- random input ----

    void ActAtRandom()
    {
        var buttons = Buttons.ToList();
        var newButtons = buttons.Where(button => !knownButtons.Contains(button)).ToList();
        knownButtons = [.. buttons];
        switch (random.Next(10)) // an action that is not possible now is replaced by the next one
        {
            case < 4 when newButtons.Count > 0: Tap(AnyOf(newButtons)); break;
            case < 6 when buttons.Count > 0: Tap(AnyOf(buttons)); break;
            case < 7: TapAt(lastTap); break;
            case < 8 when RunningGame.TutorialTarget is { } target: Tap(target); break;
            case < 9: Swipe(); break;
            default: Wait(random.NextDouble() * 2); break;
        }
        if (Angler.Hud != null) Angler.Act();
    }

    SceneObject AnyOf(List<SceneObject> things) => things[random.Next(things.Count)];

    /// <summary>All active buttons, including those that something else covers.</summary>
    static IEnumerable<SceneObject> Buttons
    {
        get
        {
            if (Camera.Main == null) return [];
            return Stage.FindAll<Component>()
                .Where(component => component is Button { Enabled: true } or Toggle or XIPoint { ClickHandler: not null })
                .Select(component => component.Object)
                .Where(thing => thing.IsActive && !EndsWorkOfEmployee(thing))
                .Distinct();
        }
    }

    /// <summary>Whether a tap on the thing, or on the button around it, would take an employee off their work.</summary>
    static bool EndsWorkOfEmployee(SceneObject? thing)
    {
        for (var each = thing; each != null; each = each.Parent)
        {
            if (each.Name is "RemoveButton" or "UnassignButton") return true;
        }
        return false;
    }

    void Tap(SceneObject thing) => TapAt(Testing.Player.PlaceOf(thing));

    void TapAt(Vector2 position)
    {
        lastTap = position;
        var hit = PointerEvents.HitsAt(position).FirstOrDefault();
        if (EndsWorkOfEmployee(hit)) return;
        MovePointer(position, isHeld: true);
        MovePointer(position, isHeld: false);
    }

    void Swipe()
    {
        var start = RandomPosition();
        var end = RandomPosition();
        for (var share = 0f; share <= 1; share += 0.25f) MovePointer(Vector2.Lerp(start, end, share), isHeld: true);
        MovePointer(end, isHeld: false);
    }

    Vector2 RandomPosition() => new(random.Next(Screen.Width), random.Next(Screen.Height));

    static void MovePointer(Vector2 position, bool isHeld)
    {
        Pointer.Report(position, isHeld);
        Stage.Frame(FrameSeconds);
    }

    static void Wait(double seconds)
    {
        for (; seconds > 0; seconds -= FrameSeconds) MovePointer(Pointer.Position, isHeld: false);
    }

    // ---- start and end of the game ----

    void StartGame()
    {
        RunningGame.Start(Now, hasTutorial: true);
        while (Player.Profile == null) Frames();
    }

    /// <summary>Quits or kills the game, and starts it again. Quitting must not lose anything.</summary>
    void EndAndRestartGame()
    {
        var isKilled = random.Next(2) == 0;
        if (!isKilled) Stage.Quit();
        var before = RunningGame.DescribePossessions();
        Now = WallClock.Now;
        Restart();
        StartGame();
        if (!isKilled) Assert.Equal(before, RunningGame.DescribePossessions());
        Wait(random.NextDouble() * 4);
    }

    // ---- back to a calm village ----

    /// <summary>
    /// Plays on until the tutorial has left the given step or, when it is over, until the village is at rest. Fails the test if neither
    /// happens.
    /// </summary>
    /// <param name="tutorialStep">0: the tutorial is over</param>
    void CalmDown(int tutorialStep = 0)
    {
        const double secondsPerTry = 0.3; // a tap, and the pause after it
        var wasTutorialOver = tutorialStep == 0;
        for (var secondsLeft = MaxWaitSeconds; secondsLeft > 0; secondsLeft -= secondsPerTry)
        {
            var mustComeToRest = wasTutorialOver || IsTutorialOver;
            var isCalm = mustComeToRest ? IsVillageAtRest : Guide.CurrentStepId != tutorialStep;
            if (isCalm) return;

            if (RunningGame.TutorialTarget is { } target) Tap(target);
            else if (!TapWayOut() && Angler.Hud != null) Angler.Act();
            Wait(0.2);
        }
        var openPanels = string.Join(", ", Stage.FindAll<XDialog>().Select(panel => panel.DialogName));
        Assert.Fail($"There is no way out of {openPanels} in {Game.CurrentScene}, step {Guide.CurrentStepId} of the tutorial.");
    }

    static bool IsVillageAtRest
    {
        get
        {
            var isQuietGiantCatch = Game.IsGiantActive() && DialogManager.IsQuiet; // IsIdleInVillage is false while a giant is present
            var isIdle = Game.IsIdleInVillage() || isQuietGiantCatch;
            return isIdle && RunningGame.TutorialTarget == null && PointerEvents.Enabled && !XNoClickUi.IsShowing;
        }
    }

    /// <summary>Taps a button that may lead out of a panel or a trip, usually its close button. Returns false if there is none.</summary>
    bool TapWayOut()
    {
        var isInVillage = Game.CurrentScene == XGameConsts.VillageScene;
        if (isInVillage && !DialogManager.HasOpenDialog) return false;
        var buttons = Buttons.Where(VillagePlayer.CanTap).ToList();
        if (buttons.Count == 0)
        {
            TapAt(new Vector2(30)); // a tip has no button, but closes after a tap outside it
            return false;
        }
        var closeButton = buttons.Find(button => button.Name == "CloseButton");
        var isClosing = closeButton != null && random.Next(4) > 0;
        Tap(isClosing ? closeButton! : AnyOf(buttons));
        return true;
    }

    // ---- does everything still work? ----

    void AssertEverythingAnswers()
    {
        if (Game.IsGiantActive()) return; // a giant has its own HUD

        // every button and building opens its panel
        foreach (var name in panelOpeners)
        {
            XMainGameScene.Instance!.JumpToVillage();
            Wait(0.5);
            var opener = Buttons.FirstOrDefault(thing => thing.ToString() == name && VillagePlayer.CanTap(thing));
            if (opener == null) continue; // not unlocked yet
            Tap(opener);
            Wait(1);
            Assert.True(DialogManager.HasOpenDialog, $"{name} does not answer.");
            CalmDown();
        }
        CalmDown(); // a panel may have opened by itself

        // the loudspeaker speeds the village up
        Player.BuildingsState!.BoostSeconds = 0; // if a boost ended just now, the speed would fall despite the loudspeaker
        Testing.Player.Press(Stage.Find<MainUiComp>()!.SpeedUpPointer.Object);
        Frames(2);
        var isEnergyUsedUp = Player.BuildingsState.BoostCharge < 1;
        Assert.True(Game.SpeedFactor > 1 || isEnergyUsedUp, "The loudspeaker does not answer.");
        Testing.Player.Release();
    }
}
