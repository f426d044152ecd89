namespace Game.Village;

/// <summary>Parts of a building in the village scene, which <see cref="XMainGameBuilding"/> controls.</summary>
public sealed class MainGameBuilding : Component
{
    public string BuildingId { get; set; } = "";

    /// <summary>Parent of the model, which changes with the stage of the building.</summary>
    public SceneObject ModelRoot { get; set; } = null!;

    /// <summary>Fades all signs over the building.</summary>
    public FadeGroup Signs { get; set; } = null!;

    // Positions of the signs over the building.
    public SceneObject Point0 { get; set; } = null!; // capacity bar
    public SceneObject Point1 { get; set; } = null!; // dirt of the storage pool, or income of the aquarium
    public SceneObject Point2 { get; set; } = null!; // red dot
    public SceneObject Point3 { get; set; } = null!; // bubble of a full storage pool
    public SceneObject Point4 { get; set; } = null!; // upgrade arrow

    public XIPoint TapArea { get; set; } = null!;
}
