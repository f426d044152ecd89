namespace Game.Trips.Fishing;

/// <summary>Meshes between which an object can switch.</summary>
public sealed class Materials : Component
{
    public Mesh[] List = [];
}
