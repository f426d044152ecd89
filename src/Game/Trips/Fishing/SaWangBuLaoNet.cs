namespace Game.Trips.Fishing;

/// <summary>A net to be cast. All effects are hidden in the scene.</summary>
public sealed class SaWangBuLaoNet : Component
{
    public Animator NetAnimator = null!;
    public YuwangComp Shape = null!;

    /// <summary>The second one is that of an empty net.</summary>
    public Materials Skins = null!;
    public SceneObject CastSplash = null!;
    public SceneObject InWaterEffect = null!;
    public SceneObject LiftEffect = null!;
}
