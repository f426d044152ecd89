namespace Game.Platform;

/// <summary>Widgets of the notice about the iOS advertising id.</summary>
public sealed class AppIdfaUi : Component
{
    public Text MessageText = null!;
    public Button OkButton = null!;
}
