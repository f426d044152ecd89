namespace Game.DevConsole;

/// <summary>Widgets of a row in the console's history: an earlier command that can be used again or deleted.</summary>
public sealed class HistoryPreUi : Component
{
    public Text Label = null!;
    public Button PickButton = null!;
    public Button DeleteButton = null!;
}
