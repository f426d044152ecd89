namespace LongPlay.Tests;

/// <summary>
/// A simulated player who has never played before, sees only the screen and uses only the pointer. He goes where a badge calls him, takes
/// what is offered, and buys whatever he can afford, unless he is saving for his task.
/// </summary>
static class VillagePlayer
{
    /// <summary>The longest frame that the engine counts in full. With shorter frames the tests would take longer.</summary>
    const double FrameSeconds = 0.1;

    /// <summary>After this many taps for one purpose, the player gives up.</summary>
    const int MaxTaps = 40;

    /// <summary>Whether the player is saving his money for what the current task asks him to buy.</summary>
    static bool isSaving;

    static MainGameScene Village => Stage.Find<MainGameScene>()!;
    static NewMainUi Hud => Stage.Find<NewMainUi>()!;

    /// <summary>Does everything there is to do in the village now, and then rests for a moment.</summary>
    public static void PlayRound()
    {
        if (TryTap(Hud.CatchButton)) GoOnNetTrip();
        if (TryTap(Hud.MessagesButton)) DrainPond();
        FollowTask();
        foreach (var building in Village.BuildingViews)
        {
            // the player enters the aquarium only for a task, because the village stands still during the visit
            var isAquarium = building.BuildingId == RabbitEventConsts.AquariumId;
            if (HasBadge(building) && !isAquarium) Visit(building);
        }
        if (Hud.HireRedDot.IsActive) Hire();
        if (Hud.HandbookRedDot.IsActive && !isSaving) TrainEmployees();
        if (Hud.SeaUnlockHint.IsActive) OpenNewSea();
        LeavePanels();
        TapTarget(GuideKeys.GoToVillage);
        Rest();
    }

    /// <summary>Whether the building has a red dot or an upgrade arrow.</summary>
    static bool HasBadge(MainGameBuilding building) =>
        building.Point2.Children.Concat(building.Point4.Children).Any(badge => badge.IsActive);

    public static void Wait(double seconds)
    {
        for (var time = 0.0; time < seconds; time += FrameSeconds) Stage.Frame(FrameSeconds);
    }

    // ---- panels that open by themselves ----

    /// <summary>Waits a moment, because the game may now open a panel by itself. If it does, taps there immediately.</summary>
    static void Rest()
    {
        Wait(1);
        var knownPanel = Stage.Find<XDialog>();
        for (var time = 0.0; time < 2; time += FrameSeconds)
        {
            Stage.Frame(FrameSeconds);
            var panel = Stage.Find<XDialog>();
            if (panel == null || panel == knownPanel) continue;
            AssertIgnoresFirstTaps(panel);
            return;
        }
    }

    /// <summary>
    /// Taps the buttons of a panel that has just opened by itself. None of them may react, because the player cannot have seen it yet: such
    /// taps are meant for the village behind it.
    /// </summary>
    static void AssertIgnoresFirstTaps(XDialog panel)
    {
        const int taps = 12; // they take 0.4 seconds
        var hasReacted = false;
        var buttons = panel.Object.AllInChildren<Button>(includeInactive: true);
        foreach (var button in buttons) button.Clicked += () => hasReacted = true;
        for (var i = 0; i < taps; i++) Testing.Player.TapAt(Testing.Player.PlaceOf(buttons[i % buttons.Count].Object));
        Assert.False(hasReacted, $"{panel.DialogName} opened under the player's finger and took a tap.");
        Wait(1);
    }

    // ---- the task ----

    /// <summary>Claims the rewards of finished tasks. Then follows the next task to where it can be done, and does it there.</summary>
    static void FollowTask()
    {
        isSaving = false;
        TapTarget(GuideKeys.Tasks);
        while (Stage.Find<TaskRewardUi>() is { } panelWithReward && TryTap(panelWithReward.ClaimButton))
        {
            TapTarget(GuideKeys.Tasks); // opens the panel of the next task
        }

        var goButton = Stage.Find<TaskRewardUi>()?.GoButton;
        var isOnTheWay = goButton != null && TryTap(goButton);
        if (!isOnTheWay) return;
        Wait(3);

        // what is open now shows where the task has led
        if (Stage.Find<ZhanLanGuan_ui>() != null) BuyDisplayStands(); // the aquarium
        else if (Stage.Find<MessageUi>() != null) DrainPond(); // the phone
        else if (Stage.Find<EmployeeUi>() != null) TrainForTask(); // the handbook
        else if (Stage.Find<BuildingUiBaseCommom>() != null) BuyWhatTheHandPointsAt(); // the panel of a building
        else if (Stage.Find<QiPaoTipsUi>() is { } question && TryTap(question.ManualCleanButton)) LeavePool();
        else GoOnNetTrip();
        LeavePanels();
    }

    /// <summary>Buys what the task is about: a hand points at its button in the panel of the building.</summary>
    static void BuyWhatTheHandPointsAt()
    {
        FillSlots();
        var hand = Stage.Find(Path.GetFileName(XGameConsts.UiRuanClickBg));
        if (hand == null) return;
        var wanted = Stage.FindAll<Button>().MinBy(button => Vector3.Distance(button.Object.Position, hand.Position))!;
        isSaving = !CanBuy(wanted);
        for (var i = 0; i < MaxTaps && wanted.IsAlive() && CanBuy(wanted) && !IsTaskDone; i++) TryTap(wanted);
    }

    /// <summary>
    /// Trains employees one after another. If the task wants a certain level, the one closest to it comes first, otherwise the one with the
    /// lowest level, who costs least.
    /// </summary>
    static void TrainForTask()
    {
        var task = XTask.Instance.CurrentTask;
        int? wantedLevel = task?.Type == EventTaskDefs.TaskEmployeesAtLevel ? TaskGoal.Of(task).Level : null;

        // the handbook opens with the fishers
        var canTrainFisher = FindCheapest() != null;
        if (wantedLevel == null && !canTrainFisher) TapTarget(GuideKeys.HandbookCarriers);

        for (var i = 0; i < MaxTaps && !isSaving && !IsTaskDone; i++)
        {
            var next = wantedLevel is { } level ? FindNearestTo(level) : FindCheapest();
            var isTrained = next != null && CanBuy(next.UpgradeButton) && TryTap(next.UpgradeButton);
            isSaving = !isTrained;
        }

        static EmployeeUi_Item? FindNearestTo(int level) =>
            Stage.FindAll<EmployeeUi_Item>().Where(row => LevelOf(row) < level).MaxBy(LevelOf);

        static EmployeeUi_Item? FindCheapest() =>
            Stage.FindAll<EmployeeUi_Item>().Where(row => CanBuy(row.UpgradeButton)).MinBy(LevelOf);
    }

    static bool IsTaskDone => XTask.Instance.GetState() == TaskState.Done;

    static int LevelOf(EmployeeUi_Item row) => int.Parse(string.Concat(row.LevelText.Value.Where(char.IsAsciiDigit)));

    /// <summary>Tries to buy each display stand that has a price, and returns to the village.</summary>
    static void BuyDisplayStands()
    {
        foreach (var stand in Stage.FindAll<ZhanlanguanZW>().Where(stand => stand.Label.BuyLook.Object.IsActive).ToArray())
        {
            TryTap(stand.TapRelay);
            LeavePanels();
        }
        isSaving = !IsTaskDone;
        for (var i = 0; i < MaxTaps && Stage.Find<ZhanLanGuan_ui>() is { } aquariumHud; i++)
        {
            TryTap(aquariumHud.BackButton);
            Wait(6);
            LeavePanels();
        }
    }

    /// <summary>Returns from the storage pool without cleaning it. The visit already counts, and the fishers will clean the pool.</summary>
    static void LeavePool()
    {
        Wait(8);
        TryTap(Stage.Find<CleaningUi>()!.BackButton);
        Wait(6);
    }

    // ---- trips ----

    /// <summary>If the store for rare fish is full, the game enlarges it for players who watch a video. This player does.</summary>
    static void AcceptRoomForRareFish()
    {
        if (Stage.Find<RongLiangTipsUi>() is { } offer && TryTap(offer.VideoButton)) Wait(2);
    }

    static void GoOnNetTrip()
    {
        AcceptRoomForRareFish();
        if (Stage.Find<QiPaoTipsUi>() is not { } question || !TryTap(question.CastButton))
        {
            LeavePanels();
            return;
        }
        Wait(8);
        if (Angler.Hud != null) Angler.Fish();
    }

    /// <summary>Reads the first message on the phone, and drains the neighbour's pond if the player can afford the trip.</summary>
    static void DrainPond()
    {
        AcceptRoomForRareFish();
        TapTarget(GuideKeys.FirstMessage);
        Wait(8);
        var goButton = Stage.Find<MessageUi>()?.GoButton;
        var canAfford = goButton != null && !goButton.Object.Get<Image>()!.IsGrey;
        var isTripStarted = canAfford && TryTap(goButton!);
        if (!isTripStarted)
        {
            var isTripTheTask = XTask.Instance.IsWaitingFor(EventTaskDefs.TaskPitTrips);
            isSaving = isTripTheTask;
            LeavePanels();
            return;
        }
        Wait(4);
        PondPlayer.Drain(mode: 0, time: 0); // without bait, immediately
        PondPlayer.Collect();
    }

    static void OpenNewSea()
    {
        TapTarget(GuideKeys.GoToSea);
        Wait(20);
    }

    // ---- employees ----

    static void Hire()
    {
        TapTarget(GuideKeys.Hire);
        if (Stage.Find<ZhaoPinUi>() is not { } panel) return;
        if (panel.FreeReadyMark.IsActive) HireWith(panel.FreeDrawButton2);
        if (panel.AdRedDot.IsActive) HireWith(panel.AdDrawButton);
        TapTarget(GuideKeys.HireClose);
    }

    /// <summary>Hires a person, and taps until the panel of the new employee is closed. Another one may follow right after.</summary>
    static void HireWith(Button button)
    {
        TryTap(button);
        Wait(2); // for the video
        for (var i = 0; i < MaxTaps && Stage.Find<GetWorkerUi>() is { } newEmployee; i++) TryTap(newEmployee.CloseButton);
    }

    static void TrainEmployees()
    {
        TapTarget(GuideKeys.Handbook);
        TrainThoseAtWork();
        TapTarget(GuideKeys.HandbookCarriers);
        TrainThoseAtWork();
        TapTarget(GuideKeys.HandbookClose);
    }

    static void TrainThoseAtWork()
    {
        foreach (var row in Stage.FindAll<EmployeeUi_Item>().Where(IsAtWork).ToArray())
            if (CanBuy(row.UpgradeButton)) TryTap(row.UpgradeButton);

        static bool IsAtWork(EmployeeUi_Item row) => row.StateImage.Sprite == row.StateSprites[1];
    }

    /// <summary>In the panel of a building, puts an employee into each empty slot while there are free ones.</summary>
    static void FillSlots()
    {
        foreach (var slot in Stage.FindAll<BuildingUi_Employee_Item>().Where(slot => slot.EmptyGroup.IsActive).ToArray())
        {
            if (!TryTap(slot.AddButton)) continue;
            var freeEmployee = Stage.FindAll<EmployeeUi_Item>().FirstOrDefault(row => row.AssignButton.Object.IsActive);
            var isAssigned = freeEmployee != null && TryTap(freeEmployee.AssignButton);
            if (!isAssigned) TapTarget(GuideKeys.HandbookClose);
        }
    }

    // ---- buildings ----

    /// <summary>Builds a building, or opens its panel and buys everything there.</summary>
    static void Visit(MainGameBuilding building)
    {
        if (!TryTap(building.TapArea)) return;
        FillSlots();
        for (var i = 0; i < MaxTaps && !isSaving; i++)
        {
            var purchase = Stage.FindAll<Button>().FirstOrDefault(CanBuy);
            if (purchase == null) break;
            TryTap(purchase);
        }
        LeavePanels();
    }

    /// <summary>Whether the button buys something that the player can afford.</summary>
    static bool CanBuy(Button button)
    {
        var isForPurchases = button.Object.Name is "UpgradeButton" or "BuyButton";
        return isForPurchases && !button.Object.Get<Image>()!.IsGrey && CanTap(button.Object);
    }

    // ---- taps ----

    /// <summary>Taps the button that the tutorial knows by this key, if it can be tapped now.</summary>
    static void TapTarget(string guideKey)
    {
        if (XGuide.Instance.GetTarget(guideKey) is { } target) TryTap(target);
    }

    /// <summary>Closes all panels. Those that cannot be closed have a button to continue.</summary>
    static void LeavePanels()
    {
        for (var i = 0; i < MaxTaps && DialogManager.HasOpenDialog; i++)
        {
            var buttons = Stage.FindAll<Button>().Where(button => CanTap(button.Object)).ToList();
            var wayOut = buttons.Find(button => button.Object.Name == "CloseButton") ?? buttons.FirstOrDefault();
            if (wayOut == null) return;
            TryTap(wayOut);
        }
    }

    static bool TryTap(Component component) => TryTap(component.Object);

    /// <summary>Taps a thing and waits a second for the effect. Returns false if it cannot be tapped.</summary>
    static bool TryTap(SceneObject thing)
    {
        if (!CanTap(thing)) return false;
        Testing.Player.Tap(thing);
        Wait(1);
        return true;
    }

    /// <summary>Whether the thing is active and nothing covers its middle.</summary>
    public static bool CanTap(SceneObject thing) => thing.IsActive && Testing.Player.CanHit(thing);
}
