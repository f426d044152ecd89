namespace Game.Ui;

/// <summary>
/// Decides when the game may open a panel that the player has not asked for: once the player has been idle for a few seconds. A panel
/// opened with <see cref="OpenIgnoringTaps"/> ignores taps at first, because they are meant for what the panel covers.
/// </summary>
public sealed class PanelTiming : Component
{
    const float RestSeconds = 3, IgnoreTapsSeconds = 0.4f;

    float idleSeconds;

    /// <summary>Whether no panel is open, touches are not blocked and the game is not paused.</summary>
    public static bool MayInterrupt => DialogManager.IsQuiet && !XUpdate.IsPaused;

    /// <summary>Whether the player has been idle long enough for a panel to open by itself.</summary>
    public static bool IsPlayerIdle => XInstance.Get<PanelTiming>().idleSeconds >= RestSeconds;

    /// <summary>Whether the player is touching the screen or watching something.</summary>
    static bool IsBusy =>
        !MayInterrupt
        || XNewLoadingUi.IsShown
        || Pointer.IsHeld
        || XFlyeffUi.IsFlying // coins are flying to the money counter
        || SecretTraderLogic.IsBuying // the secret buyer is taking fish and paying
        || XGuide.Instance.IsTelling; // the tutorial is speaking or showing something

    /// <summary>
    /// Returns whether to tell the player something new now: <paramref name="isNews"/> is set, and the player is idle in the village. If
    /// so, clears the flag, so that the player is told only once.
    /// </summary>
    public static bool TakeNewsIfIdle(ref bool isNews)
    {
        if (!isNews || !IsPlayerIdle || !XMainGameNew.Instance.IsIdleInVillage()) return false;
        isNews = false;
        return true;
    }

    /// <summary>
    /// Opens a panel and ignores all taps for a moment. Use it for panels that open by themselves, and for those whose close button
    /// appears where the player has just tapped.
    /// </summary>
    public static void OpenIgnoringTaps(Action open)
    {
        XInstance.Get<PanelTiming>().idleSeconds = 0; // so that no other panel opens by itself in the same frame
        open();
        XNoClickUi.ShowFor(IgnoreTapsSeconds, isRealtime: true); // real time, because the tutorial may pause the game for this panel
    }

    /// <summary>
    /// Counts the idle time. It uses <see cref="Time.RealStep"/>, which is capped, because hours in which the computer slept must not
    /// count: otherwise a panel could open by itself the moment the player returns.
    /// </summary>
    protected override void Frame() => idleSeconds = IsBusy ? 0 : idleSeconds + Time.RealStep;
}
