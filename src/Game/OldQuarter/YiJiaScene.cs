namespace Game.OldQuarter;

/// <summary>Objects of the haggling scene: a market stall with its seller.</summary>
public sealed class YiJiaScene : Component
{
    /// <summary>Parent of the fish on the counter. Hidden when the player starts haggling.</summary>
    public SceneObject PoseAnchor = null!;

    /// <summary>Contains the large fish that the player examines. Hidden until the haggling starts.</summary>
    public SceneObject InspectRoot = null!;

    /// <summary>Rotates as the player drags. Parent of <see cref="InspectAnchor"/>, which holds the large fish.</summary>
    public SceneObject TurnPivot = null!;
    public SceneObject InspectAnchor = null!;

    /// <summary>Hidden when the player buys the fish.</summary>
    public SceneObject HideOnDeal = null!;

    public Animator Seller = null!;
}
