namespace Game.Trips.Fishing;

/// <summary>The parts of a net's model.</summary>
public sealed class YuwangComp : Component
{
    /// <summary>The fish hang around these points.</summary>
    public SceneObject[] Points = [];

    /// <summary>The rare fish lies here, on top of the others. A random one of the <see cref="Points"/> becomes the parent.</summary>
    public SceneObject RarePoint = null!;
    public MeshView Renderer = null!;

    /// <summary>Centre of the net. The fish face away from it.</summary>
    public SceneObject Anchor = null!;
}
