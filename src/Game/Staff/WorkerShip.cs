namespace Game.Staff;

/// <summary>The parts of a fishing boat's model that the game uses.</summary>
public sealed class WorkerShip : Component
{
    /// <summary>Parent of the fisher. It turns to the side while the fisher is scooping.</summary>
    public SceneObject Seat { get; set; } = null!;

    /// <summary>Its active children are the places for fish on deck.</summary>
    public SceneObject FishSlotRoot { get; set; } = null!;
}
