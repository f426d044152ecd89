namespace Game.Tests.Trips;

/// <summary>Somebody at the pond of a neighbour, who sees only the screen.</summary>
static class Helper
{
    public static ChouKengSelectUi? Choice => Stage.Find<ChouKengSelectUi>();

    /// <summary>Ends when the fish lie in the mud.</summary>
    public static void Drain(int mode, int time)
    {
        Testing.Player.Tap(Choice!.ModeButtons[mode]);
        Testing.Player.Wait(4);
        Testing.Player.Tap(Choice.TimeButtons[time]);
        Testing.Player.Wait(9);
    }

    /// <summary>And home with them.</summary>
    public static void Collect()
    {
        Testing.Player.Tap(Stage.Find<ChouKengGameUi>()!.CollectButton);
        Angler.ReadSettlement();
        var settlement = Stage.Find<GetFishJieSuanUi>()!;
        Testing.Player.Tap(settlement.CollectButton.Object.IsActive ? settlement.CollectButton : settlement.LeaveButton);
        Testing.Player.Wait(6);
    }
}
