namespace Game.Ui;

/// <summary>Widgets of the panel with a yes/no question.</summary>
public sealed class TipTempUi : Component
{
    public Text MessageText = null!;
    public Button YesButton = null!;
    public Button NoButton = null!;
}
