namespace Game.OldQuarter;

/// <summary>What the old games share: a purse that belongs to none of the village's money, and the way back to their board of signs.</summary>
public sealed class XMainGame : Component
{
    public static XMainGame Instance => XInstance.Get<XMainGame>("XMainGame");

    public int CounterA { get; private set; } = XGameConsts.OldCounterA;
    public int CounterB { get; private set; } = XGameConsts.OldCounterB;

    /// <summary>The fish that waits in the tank for the next visitor: 1 or 2.</summary>
    public int ViewerMode { get; set; } = 1;

    /// <summary>0 when it is paid, -1 when there is too little.</summary>
    public int SpendCounter(int amount)
    {
        if (CounterA < amount) return -1;
        CounterA -= amount;
        return 0;
    }

    public void ShowPurse(Text counterA, Text counterB)
    {
        GameUtils.SetTextIfChanged(counterA, $"{CounterA}");
        GameUtils.SetTextIfChanged(counterB, $"{CounterB}");
    }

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
