namespace Game.OldQuarter;

/// <summary>The tub in which two carp meet.</summary>
public sealed class HeChengScene : Component
{
    // The two swim round each other. Each place is free while it has no child.
    public SceneObject SlotA = null!;
    public SceneObject SlotB = null!;

    /// <summary>Copied for each carp that comes: it carries the carp in, and is on its way as soon as it is shown.</summary>
    public PathMotion SwimCarrier = null!;

    /// <summary>Shown when a carp has arrived.</summary>
    public SceneObject ArrivalEffect = null!;

    /// <summary>Nobody sees what happens below it.</summary>
    public SceneObject BreedEffect = null!;
}
