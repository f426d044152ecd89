namespace Game.Progress.Tutorial;

/// <summary>A notice that tells new players where their game is saved.</summary>
public sealed class GuideCheckPrivateUi : Component
{
    public Button OkButton = null!;

    protected override void Started() => OkButton.Clicked += Object.Destroy;
}
