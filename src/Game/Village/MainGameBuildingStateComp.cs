namespace Game.Village;

/// <summary>The changing looks of a building's model.</summary>
public sealed class MainGameBuildingStateComp : Component
{
    /// <summary>Shown when clean, and when dirty.</summary>
    public SceneObject[] StateObjects { get; set; } = [];
}
