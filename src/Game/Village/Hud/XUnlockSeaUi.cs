namespace Game.Village.Hud;

/// <summary>A banner that tells the player that another sea is open. It closes by itself.</summary>
public sealed class XUnlockSeaUi : Component
{
    const float ShownSeconds = 2.21f;

    /// <summary>Opens the banner and returns the seconds until it closes.</summary>
    public static float Show()
    {
        GameUtils.OpenPanel<XUnlockSeaUi>(XGameConsts.UiUnlockSea);
        return ShownSeconds;
    }

    protected override void Started()
    {
        XSound.PlayUi(XGameConsts.SoundUnlockSea);
        XLater.Delay(Object.Destroy, ShownSeconds);
    }
}
