namespace Game.SeaEvents.Giant;

/// <summary>The HUD while a giant is being caught.</summary>
public sealed class XMainSuperBigUi : XMainUiBase
{
    static XMainSuperBigUi? current;

    public static XMainSuperBigUi? Instance => current.IsAlive() ? current : null;

    /// <summary>The giant has begun to leave.</summary>
    public bool Exiting { get; set; }

    /// <summary>Does nothing when there is one already.</summary>
    public static void Show()
    {
        if (Instance == null) current = GameUtils.OpenPanel<XMainSuperBigUi>(XGameConsts.UiMainSuperBig);
    }

    protected override void Started()
    {
        base.Started();
        ShowMainEnter(true);
    }
}
