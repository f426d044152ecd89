namespace Game.Progress.Tutorial;

/// <summary>Tells a newcomer where the save is, until it is read.</summary>
public sealed class GuideCheckPrivateUi : Component
{
    public Button OkButton = null!;

    protected override void Started() => OkButton.Clicked += Object.Destroy;
}
