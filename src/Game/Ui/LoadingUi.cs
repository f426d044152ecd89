namespace Game.Ui;

/// <summary>The parts of the loading screen <see cref="XLoadingUi"/>.</summary>
public sealed class LoadingUi : Component
{
    public Text Label = null!;
}
