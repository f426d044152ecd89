namespace Game.Trips.Fishing;

/// <summary>Points and mesh of a net's model.</summary>
public sealed class YuwangComp : Component
{
    /// <summary>Points around which the fish hang.</summary>
    public SceneObject[] Points = [];

    /// <summary>Where the rare fish lies, on top of the others. It is attached to a random one of the <see cref="Points"/>.</summary>
    public SceneObject RarePoint = null!;
    public MeshView Renderer = null!;

    /// <summary>Centre of the net. The fish face away from it.</summary>
    public SceneObject Anchor = null!;
}
