namespace Game.Trips.Fishing;

/// <summary>The parts of a net's model.</summary>
public sealed class YuwangComp : Component
{
    /// <summary>The fish hang at these points.</summary>
    public SceneObject[] Points = [];
    public MeshView Renderer = null!;

    /// <summary>Centre of the net. The fish face away from it.</summary>
    public SceneObject Anchor = null!;
}
