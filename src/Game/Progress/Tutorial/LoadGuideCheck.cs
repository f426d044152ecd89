namespace Game.Progress.Tutorial;

/// <summary>Opens the notice <see cref="GuideCheckPrivateUi"/> in a scene that contains this component.</summary>
[Unreached]
public sealed class LoadGuideCheck : Component
{
    protected override void Started()
    {
        Object.LocalPosition = Vector3.Zero;
        Object.LocalScale = Vector3.One;
        GameUtils.Instantiate(XGameConsts.UiGuideCheckPrivate, Object);
    }
}
