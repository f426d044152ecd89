namespace Game.OldQuarter;

/// <summary>A drained pond, seen by somebody who stands in its mud and catches fish by hand.</summary>
public sealed class PanKengScene : Component
{
    /// <summary>Whoever looks. It goes from one of the places to the next, with the camera and the hand.</summary>
    public SceneObject ViewRoot = null!;
    public SceneObject[] SpotPoints = [];

    /// <summary>These can be taken up at once.</summary>
    public SceneObject[] NormalFish = [];

    /// <summary>These fight.</summary>
    public SceneObject[] StruggleFish = [];

    /// <summary>Its middle is between the fingers: it stands where the fish is.</summary>
    public SceneObject Hand = null!;
    public Animator HandAnimator = null!;

    /// <summary>Holds the fish.</summary>
    public SceneObject Grip = null!;

    // Below the view: where the hand shows a fish, and where it goes afterwards.
    public SceneObject HoldPoint = null!;
    public SceneObject HandRest = null!;

    /// <summary>Takes a fish that gets away.</summary>
    public SceneObject EscapeAnchor = null!;
    public Animator EscapeAnimator = null!;

    /// <summary>One for each trigger, which feel the water.</summary>
    public SceneObject[] Splashes = [];
    public XITrigger[] WaterTriggers = [];
}
