namespace Game.Village.Hud;

/// <summary>The news that another sea is open.</summary>
public sealed class XUnlockSeaUi : Component
{
    const float Life = 2.21f;

    /// <summary>Returns how long it stays.</summary>
    public static float Show()
    {
        GameUtils.OpenPanel<XUnlockSeaUi>(XGameConsts.UiUnlockSea);
        return Life;
    }

    protected override void Started()
    {
        XSound.PlayUi(XGameConsts.SoundUnlockSea);
        XLater.Delay(Object.Destroy, Life);
    }
}
