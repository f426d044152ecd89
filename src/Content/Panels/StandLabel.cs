namespace Content.Panels;

/// <summary>What a display stand of the aquarium says: what its fish earns, what it costs, or what it waits for.</summary>
static class StandLabel
{
    /// <summary>Everything is hidden until the game draws the stand.</summary>
    public static void Add(Board sign, ZhanLanSmallUi view)
    {
        var show = sign.Box(Boxes.Strip, 0, 0, 220, 104);
        view.LevelText = show.DarkChip("LV.5", -50, 24, 100, 40, 28);
        show.Icon("coin", -74, -22, 40);
        view.IncomeText = show.Text("120/秒", 20, -22, 150, 44, 32);
        view.ShowGroup = show.Hidden();

        var closed = sign.Group(0, 0, 220, 120);
        view.LockGroup = closed.Object;
        var locked = closed.Box(Boxes.Strip, 0, 0, 220, 112);
        view.LockedLook = locked.Object;
        locked.Icon("lock", -74, 4, 60);
        view.RequirementText = locked.Text("累计捕捞\n3.3万斤", 32, 4, 140, 96, 28).Soft();
        var buy = closed.Group(0, 0, 220, 112);
        view.BuyLook = buy.Object;
        buy.Image(Boxes.Green.Up, 0, 0, 220, 112);
        buy.Image(Boxes.ChipPrice, 0, 6, 190, 72);
        buy.Icon("coin", -62, 6, 46);
        view.CostText = buy.Text("19万", 22, 6, 124, 60);
        closed.Hidden();

        view.RedDot = sign.Dot(104, 56).Hidden();
        view.Hint = sign.Icon("hand", 60, -60, 92).Object;
        view.Hint.SetActive(false);
    }
}
