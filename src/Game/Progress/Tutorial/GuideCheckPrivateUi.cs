namespace Game.Progress.Tutorial;

/// <summary>A notice for new players that tells where their game is saved.</summary>
public sealed class GuideCheckPrivateUi : Component
{
    public Button OkButton = null!;

    protected override void Started() => OkButton.Clicked += Object.Destroy;
}
