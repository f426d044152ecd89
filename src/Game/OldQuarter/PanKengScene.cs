namespace Game.OldQuarter;

/// <summary>Objects in the scene with the drained pond, where the player catches fish by hand.</summary>
public sealed class PanKengScene : Component
{
    /// <summary>Parent of the camera and of the hand. Moves to one of the <see cref="SpotPoints"/>.</summary>
    public SceneObject ViewRoot = null!;

    /// <summary>The four places where the player can stand, in the order of <see cref="SpotSquare"/>.</summary>
    public SceneObject[] SpotPoints = [];

    /// <summary>Fish that are caught without a fight.</summary>
    public SceneObject[] NormalFish = [];

    /// <summary>Strong fish that are caught only after a fight.</summary>
    public SceneObject[] StruggleFish = [];

    /// <summary>Its origin lies between the fingers, where a fish is held.</summary>
    public SceneObject Hand = null!;
    public Animator HandAnimator = null!;

    /// <summary>Parent of the fish in the hand.</summary>
    public SceneObject Grip = null!;

    // Places between which the hand moves: where it shows a fish, and where it is out of sight. They are children of ViewRoot.
    public SceneObject HoldPoint = null!;
    public SceneObject HandRest = null!;

    /// <summary>Parent of a fish that slips out of the hand, moved by <see cref="EscapeAnimator"/>.</summary>
    public SceneObject EscapeAnchor = null!;
    public Animator EscapeAnimator = null!;

    // Triggers on the hand and on the player's feet. Where a trigger touches water, the splash with the same index plays.
    public SceneObject[] Splashes = [];
    public XITrigger[] WaterTriggers = [];
}
