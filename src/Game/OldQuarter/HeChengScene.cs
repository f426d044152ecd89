namespace Game.OldQuarter;

/// <summary>Objects in the scene with the pool where two carp are bred.</summary>
public sealed class HeChengScene : Component
{
    // Slots for the two carp, which move in a circle through the pool. A slot without a child object is free.
    public SceneObject SlotA = null!;
    public SceneObject SlotB = null!;

    /// <summary>Template of the object that carries a new carp into the pool. It starts to move when it is activated.</summary>
    public PathMotion SwimCarrier = null!;

    /// <summary>Played when a carp has arrived in the pool.</summary>
    public SceneObject ArrivalEffect = null!;

    /// <summary>Covers the pool while the carp breed.</summary>
    public SceneObject BreedEffect = null!;
}
