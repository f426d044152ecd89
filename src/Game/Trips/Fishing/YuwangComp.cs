namespace Game.Trips.Fishing;

/// <summary>The parts of a net that others use.</summary>
public sealed class YuwangComp : Component
{
    /// <summary>Where fish hang in it.</summary>
    public SceneObject[] Points = [];
    public MeshView Renderer = null!;

    /// <summary>Its middle, from which the fish look away.</summary>
    public SceneObject Anchor = null!;
}
