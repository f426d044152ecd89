namespace Game.Ui;

/// <summary>The parts of the panel that asks a question.</summary>
public sealed class TipTempUi : Component
{
    public Text MessageText = null!;
    public Button YesButton = null!;
    public Button NoButton = null!;
}
