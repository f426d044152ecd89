namespace Game.Trips.Fishing;

/// <summary>Meshes that an object can switch between.</summary>
public sealed class Materials : Component
{
    public Mesh[] List = [];
}
