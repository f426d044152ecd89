namespace Game.Staff;

/// <summary>The employee handbook: everybody of one profession. It can be browsed, or opened to fill a place in a building.</summary>
public sealed partial class XEmployeeUi : Component
{
    Action? onClose, onUnassigned;

    public static XEmployeeUi? Instance { get; private set; }

    /// <summary>Open, and not behind the presentation of a new employee.</summary>
    public static bool IsShownUncovered => Instance != null && !XGetWorkerUi.IsShownUncovered;

    /// <summary>0 to browse, 1 to fill a place in the transport team, 2 to fill one at the fish pond.</summary>
    public int OpenKind { get; private set; }
    public string SlotEmployeeId { get; private set; } = "";
    public int SlotIndex { get; private set; } = -1;

    public static void Show(int openKind = 0, string slotEmployeeId = "", int slotIndex = -1, Action? onClose = null, Action? onUnassigned = null)
    {
        var panel = GameUtils.OpenPanel<XEmployeeUi>(XGameConsts.UiEmployee);
        (panel.OpenKind, panel.SlotEmployeeId, panel.SlotIndex) = (openKind, slotEmployeeId, slotIndex);
        (panel.onClose, panel.onUnassigned) = (onClose, onUnassigned);
    }
}
