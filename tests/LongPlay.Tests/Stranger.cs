namespace LongPlay.Tests;

/// <summary>
/// Somebody who has never played before and reads nothing but the screen: goes where a badge calls, takes what is offered, and
/// buys whatever has a price that is not grey. The aquarium is not for him: while he is there, his village rests.
/// </summary>
static class Stranger
{
    const double LongFrame = 0.1;

    /// <summary>Whoever taps more often in one place is stuck.</summary>
    const int Patience = 40;

    static MainGameScene Village => Stage.Find<MainGameScene>()!;
    static MainUiComp Staff => Stage.Find<MainUiComp>()!;
    static NewMainUi Hud => Stage.Find<NewMainUi>()!;

    /// <summary>Once around the screen.</summary>
    public static void LookAround()
    {
        if (Angler.Hud != null) Angler.Fish();
        if (Hud.MessagesButton.Object.IsActive) AnswerNeighbour();
        if (Hud.TaskBar.GetInChildren<MainTaskUi>() is { ClaimableMark.IsActive: true }) Use(GuideKeys.Tasks, GuideKeys.TaskClaim);
        if (Staff.HireRedDot.IsActive) Hire();
        foreach (var building in Village.BuildingViews)
            if (HasBadge(building) && building.BuildingId != RabbitEventConsts.AquariumId && CanTap(building.TapArea.Object)) Visit(building);
        if (Staff.HandbookRedDot.IsActive) Train();
        if (Hud.SeaUnlockHint.IsActive) SailOut();
        LeavePanels();
        Use(GuideKeys.GoToVillage);
        Wait(2);
    }

    public static void Wait(double seconds)
    {
        for (var time = 0.0; time < seconds; time += LongFrame) Stage.Frame(LongFrame);
    }

    static bool HasBadge(MainGameBuilding building) => building.Point2.Children.Concat(building.Point4.Children).Any(badge => badge.IsActive);

    // ---- trips ----

    /// <summary>Only when the way is not too dear.</summary>
    static void AnswerNeighbour()
    {
        Use(GuideKeys.Messages, GuideKeys.FirstMessage);
        Wait(8);
        if (Stage.Find<MessageUi>() is { GoButton: var go } && !go.Object.Get<Image>()!.IsGrey && Tap(go.Object))
        {
            Wait(4);
            Helper.Drain(mode: 0, time: 0);
            Helper.Collect();
        }
        else LeavePanels();
    }

    // ---- people ----

    static void Hire()
    {
        Use(GuideKeys.Hire);
        if (Stage.Find<ZhaoPinUi>() is not { } office) return;
        if (office.FreeReadyMark.IsActive) Meet(office.FreeDrawButton2);
        for (var i = 0; i < GameBalance.DailyAdvancedHires && office.AdRedDot.IsActive; i++) Meet(office.AdDrawButton);
        Use(GuideKeys.HireClose);
    }

    /// <summary>Somebody better may come right after.</summary>
    static void Meet(Button letter)
    {
        Tap(letter.Object);
        for (var i = 0; i < 2 && Stage.Find<GetWorkerUi>() is { } person; i++)
        {
            Wait(8);
            Tap(person.CloseButton.Object);
        }
    }

    static void Train()
    {
        Use(GuideKeys.Handbook);
        TrainThoseAtWork();
        Use(GuideKeys.HandbookCarriers);
        TrainThoseAtWork();
        Use(GuideKeys.HandbookClose);
    }

    static void TrainThoseAtWork()
    {
        foreach (var row in Stage.FindAll<EmployeeUi_Item>().Where(row => row.StateImage.Sprite == row.StateSprites[1]).ToArray())
            if (IsForSale(row.UpgradeButton)) Tap(row.UpgradeButton.Object);
    }

    static void FillPlaces()
    {
        foreach (var place in Stage.FindAll<BuildingUi_Employee_Item>().Where(place => place.EmptyGroup.IsActive).ToArray())
        {
            if (!Tap(place.AddButton.Object)) continue;
            var free = Stage.FindAll<EmployeeUi_Item>().FirstOrDefault(row => row.AssignButton.Object.IsActive);
            if (free == null || !Tap(free.AssignButton.Object)) Use(GuideKeys.HandbookClose);
        }
    }

    // ---- buildings ----

    /// <summary>The first tap may only build it.</summary>
    static void Visit(MainGameBuilding building)
    {
        Tap(building.TapArea.Object);
        FillPlaces();
        Buy();
        LeavePanels();
    }

    static void Buy()
    {
        for (var i = 0; i < Patience && Stage.FindAll<Button>().FirstOrDefault(IsForSale) is { } purchase; i++) Tap(purchase.Object);
    }

    static bool IsForSale(Button button) =>
        button.Object.Name is "UpgradeButton" or "BuyButton" && !button.Object.Get<Image>()!.IsGrey && CanTap(button.Object);

    static void SailOut()
    {
        Use(GuideKeys.GoToSea);
        Wait(20);
    }

    // ---- fingers ----

    static void Use(params string[] keys)
    {
        foreach (var key in keys)
            if (XGuide.Instance.GetTarget(key) is { } target) Tap(target);
    }

    /// <summary>What cannot be closed has a button that goes on.</summary>
    static void LeavePanels()
    {
        for (var i = 0; i < Patience && DialogManager.HasOpenDialog && WayOut is { } button; i++) Tap(button.Object);
    }

    static Button? WayOut => Stage.FindAll<Button>().Where(button => CanTap(button.Object)).MaxBy(button => button.Object.Name == "CloseButton");

    /// <summary>Then waits for what it does.</summary>
    static bool Tap(SceneObject thing)
    {
        if (!CanTap(thing)) return false;
        Testing.Player.Tap(thing);
        Wait(1);
        return true;
    }

    static bool CanTap(SceneObject thing)
    {
        if (!thing.IsActive) return false;
        for (var each = PointerEvents.HitsAt(Testing.Player.PlaceOf(thing)).FirstOrDefault(); each != null; each = each.Parent)
            if (each == thing) return true;
        return false;
    }
}
