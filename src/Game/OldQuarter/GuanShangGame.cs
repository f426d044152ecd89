namespace Game.OldQuarter;

/// <summary>A tank with one fish to be admired.</summary>
public sealed class GuanShangGame : Component
{
    /// <summary>The fish that swims is put here.</summary>
    public SceneObject SwimArea = null!;

    /// <summary>The large one is put here. It turns.</summary>
    public SceneObject Turntable = null!;

    /// <summary>Shown around the large one.</summary>
    public SceneObject[] CloseUpObjects = [];
}
