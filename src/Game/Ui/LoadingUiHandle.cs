namespace Game.Ui;

/// <summary>
/// Stands for one reason why the player cannot touch anything now. Whoever got it closes it on every way out, also when
/// destroyed: input that stays blocked is a dead game.
/// </summary>
public sealed class LoadingUiHandle
{
    readonly XLoadingUiAlpha overlay;

    internal LoadingUiHandle(XLoadingUiAlpha overlay, string tag)
    {
        (this.overlay, Tag) = (overlay, tag);
        XLoadingMgr.Add(this);
    }

    /// <summary>Who blocks.</summary>
    public string Tag { get; }

    /// <summary>Touches reach the game again at once. Closing twice does no harm.</summary>
    public void Close()
    {
        if (overlay.IsAlive()) overlay.Object.DestroyNow();
        XLoadingMgr.Release(this);
    }
}
