namespace Game.Staff;

/// <summary>Hiring: three plain draws a day for nothing, and better ones for a video.</summary>
public sealed class XZhaoPinUi : Component
{
    Action? onClose;

    public static XZhaoPinUi? Instance { get; private set; }

    /// <summary>Open, and not behind the presentation of a new employee.</summary>
    public static bool IsShownUncovered => Instance != null && !XGetWorkerUi.IsShownUncovered;

    public static void Show(Action? onClose = null) => GameUtils.OpenPanel<XZhaoPinUi>(XGameConsts.UiZhaoPin).onClose = onClose;
}
