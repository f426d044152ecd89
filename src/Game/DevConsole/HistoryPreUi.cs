namespace Game.DevConsole;

/// <summary>An earlier command, to be typed again or forgotten.</summary>
public sealed class HistoryPreUi : Component
{
    public Text Label = null!;
    public Button PickButton = null!;
    public Button DeleteButton = null!;
}
