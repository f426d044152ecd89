namespace Game.Platform;

/// <summary>The parts of the panel that announces the question about the advertising id.</summary>
public sealed class AppIdfaUi : Component
{
    public Text MessageText = null!;
    public Button OkButton = null!;
}
