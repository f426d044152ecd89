namespace Game.Staff;

/// <summary>What the model of a fishing boat offers.</summary>
public sealed class WorkerShip : Component
{
    /// <summary>Carries the fisher and turns with them.</summary>
    public SceneObject Seat { get; set; } = null!;

    /// <summary>Its active children are the places for fish on deck.</summary>
    public SceneObject FishSlotRoot { get; set; } = null!;
}
