namespace Game.Platform;

/// <summary>The parts of the panel with the notice about the iOS advertising id.</summary>
public sealed class AppIdfaUi : Component
{
    public Text MessageText = null!;
    public Button OkButton = null!;
}
