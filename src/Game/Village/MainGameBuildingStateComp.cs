namespace Game.Village;

/// <summary>The clean and the dirty look of the storage pool's model.</summary>
public sealed class MainGameBuildingStateComp : Component
{
    /// <summary>Element 0 is shown while the pool is clean, element 1 while it is dirty.</summary>
    public SceneObject[] StateObjects { get; set; } = [];
}
