namespace Game.OldQuarter;

/// <summary>A stall in the evening, where a seller praises a fish.</summary>
public sealed class YiJiaScene : Component
{
    /// <summary>The fish lies here until somebody asks for it.</summary>
    public SceneObject PoseAnchor = null!;

    /// <summary>Hidden until the bargain begins: the fish, large, to be looked at from all sides.</summary>
    public SceneObject InspectRoot = null!;

    /// <summary>Turns with the finger, and carries the other one.</summary>
    public SceneObject TurnPivot = null!;
    public SceneObject InspectAnchor = null!;

    /// <summary>Gone when the deal is made.</summary>
    public SceneObject HideOnDeal = null!;

    /// <summary>Rubs his hands, talks, or is caught out.</summary>
    public Animator Seller = null!;
}
