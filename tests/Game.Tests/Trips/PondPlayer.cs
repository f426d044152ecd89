namespace Game.Tests.Trips;

/// <summary>A simulated player who helps a neighbour drain a pond, and uses only the screen and the pointer.</summary>
static class PondPlayer
{
    public static ChouKengSelectUi? Choice => Stage.Find<ChouKengSelectUi>();

    /// <summary>Makes both choices, and waits until the pond is dry and the fish can be collected.</summary>
    /// <param name="mode">0: no bait, 1: bait for money, 2: better bait for a video</param>
    /// <param name="time">0: now, 1: at dusk, 2: at night</param>
    public static void Drain(int mode, int time)
    {
        Testing.Player.Tap(Choice!.ModeButtons[mode]);
        Testing.Player.Wait(4);
        Testing.Player.Tap(Choice.TimeButtons[time]);
        Testing.Player.Wait(9);
    }

    /// <summary>Collects the fish, taps through the settlement, and returns to the village.</summary>
    public static void Collect()
    {
        Testing.Player.Tap(Stage.Find<ChouKengGameUi>()!.CollectButton);
        Angler.ReadSettlement();
        var settlement = Stage.Find<GetFishJieSuanUi>()!;
        Testing.Player.Tap(settlement.CollectButton.Object.IsActive ? settlement.CollectButton : settlement.LeaveButton);
        Testing.Player.Wait(6);
    }
}
