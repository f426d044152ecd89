namespace Game.Start;

// The HUD over the village, and the one that takes its place while a giant is being caught.
public sealed partial class XMainGameNew
{
    const int FlyingCoins = 8;

    static XMainUiBase? Hud => XMainSuperBigUi.Instance ?? (XMainUiBase?)XNewMainUi.Instance;

    /// <summary>Like <see cref="XMainUiBase.ShowMainEnter"/>, for whichever HUD there is; 0 without one.</summary>
    public float SetMainEnterShown(bool show, Action? onDone = null) => Hud?.ShowMainEnter(show, onDone) ?? 0;

    public void SwitchGiantHud(bool giant)
    {
        if (giant)
        {
            XMainSuperBigUi.Show();
            XNewMainUi.Instance?.DestroySelf();
        }
        else if (XMainSuperBigUi.Instance?.ShowMainEnter(false, ReplaceGiantHud) == 0) ReplaceGiantHud();
    }

    static void ReplaceGiantHud()
    {
        XMainSuperBigUi.Instance?.DestroySelf();
        XNewMainUi.Show();
    }

    /// <summary>Gives the player money that arrives as flying coins. On a trip they wait for the way home.</summary>
    public void PayInCoins(long money)
    {
        if (Hud == null) AddPendingCoins(money);
        else
        {
            ShownCoins += money;
            PlayCoinFly();
        }
        PlayerLogic.AddMoney(money, save: true);
    }

    /// <summary>Coins fly to the money counter, which rises with each that lands.</summary>
    public void PlayCoinFly(Action? onOver = null)
    {
        XSound.PlayUi(XGameConsts.SoundMoney);
        var share = ShownCoins / FlyingCoins;
        if (Hud is { } hud) XFlyeffUi.Show("money", hud.MoneyFlySource, hud.MoneyFlyTarget, count: FlyingCoins, onEach: Land, onDone: Finish);
        else Finish();

        void Land()
        {
            ShownCoins = Math.Max(0, ShownCoins - share);
            hud.NodAtMoney();
        }

        void Finish()
        {
            onOver?.Invoke();
            ClearPendingCoins();
        }
    }

    void ShowHud()
    {
        if (!IsGiantActive()) XNewMainUi.Show();
    }
}
