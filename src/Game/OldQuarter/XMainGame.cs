namespace Game.OldQuarter;

/// <summary>
/// What the small games of the old quarter share: play money, which is separate from the village's money, and the way back to the menu of
/// the games.
/// </summary>
public sealed class XMainGame : Component
{
    public static XMainGame Instance => XInstance.Get<XMainGame>("XMainGame");

    // The play money. Only counter A is ever spent.
    public int CounterA { get; private set; } = XGameConsts.OldCounterA;
    public int CounterB { get; private set; } = XGameConsts.OldCounterB;

    /// <summary>Id of the fish that the fish viewer shows the next time it opens: 1 or 2.</summary>
    public int ViewerMode { get; set; } = 1;

    /// <summary>Pays from counter A. Returns 0, or -1 if there is not enough.</summary>
    public int SpendCounter(int amount)
    {
        if (CounterA < amount) return -1;
        CounterA -= amount;
        return 0;
    }

    public void ShowCounters(Text counterA, Text counterB)
    {
        GameUtils.SetTextIfChanged(counterA, $"{CounterA}");
        GameUtils.SetTextIfChanged(counterB, $"{CounterB}");
    }

    /// <summary>Returns to the menu of the old quarter.</summary>
    public static void BackToMain(Action? onLoaded = null)
    {
        XMusic.Stop();
        XMainGameNew.Instance.LoadGame(XGameConsts.OldMainScene, () =>
        {
            onLoaded?.Invoke();
            XMainUi.Show();
        });
    }
}
