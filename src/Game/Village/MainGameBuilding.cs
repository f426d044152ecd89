namespace Game.Village;

/// <summary>What a building of the village offers to the one who runs it.</summary>
public sealed class MainGameBuilding : Component
{
    public string BuildingId { get; set; } = "";
    public SceneObject ModelRoot { get; set; } = null!;

    // ---- where signs hang: capacity bar, gauge or income, red badge, full bubble, upgrade arrow ----

    public SceneObject Point0 { get; set; } = null!;
    public SceneObject Point1 { get; set; } = null!;
    public SceneObject Point2 { get; set; } = null!;
    public SceneObject Point3 { get; set; } = null!;
    public SceneObject Point4 { get; set; } = null!;

    public XIPoint TapArea { get; set; } = null!;
}
