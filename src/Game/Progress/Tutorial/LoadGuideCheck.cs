namespace Game.Progress.Tutorial;

/// <summary>Opens the panel about the player's data in the scene that holds this component.</summary>
[Unreached]
public sealed class LoadGuideCheck : Component
{
    protected override void Started()
    {
        (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, Vector3.One);
        GameUtils.Instantiate(XGameConsts.UiGuideCheckPrivate, Object);
    }
}
