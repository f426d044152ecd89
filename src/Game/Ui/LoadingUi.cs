namespace Game.Ui;

/// <summary>One line of text: how far a loading has come.</summary>
public sealed class LoadingUi : Component
{
    public Text Label = null!;
}
