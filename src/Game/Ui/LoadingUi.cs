namespace Game.Ui;

/// <summary>Widgets of the loading screen, which <see cref="XLoadingUi"/> controls.</summary>
public sealed class LoadingUi : Component
{
    public Text Label = null!;
}
