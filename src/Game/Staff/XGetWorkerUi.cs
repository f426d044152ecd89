namespace Game.Staff;

/// <summary>Presents somebody new, or tells that somebody who is here already got better.</summary>
public sealed class XGetWorkerUi : Component
{
    Action? onClose;

    public static XGetWorkerUi? Instance { get; private set; }
    public static bool IsShownUncovered => Instance != null;

    public string CardId { get; private set; } = "";

    /// <summary>Paid to the player in place of a level.</summary>
    public long Money { get; private set; }

    /// <summary>Levels that somebody known has risen; -1 for a gift.</summary>
    public int LevelledUp { get; private set; }

    /// <summary>After an advanced draw, which may have earned one more.</summary>
    public bool Advanced { get; private set; }

    public static void Show(string cardId, long money = 0, int levelledUp = -1, bool advanced = false, Action? onClose = null)
    {
        var panel = GameUtils.OpenPanel<XGetWorkerUi>(XGameConsts.UiGetWorker);
        (panel.CardId, panel.Money, panel.LevelledUp, panel.Advanced, panel.onClose) = (cardId, money, levelledUp, advanced, onClose);
    }
}
