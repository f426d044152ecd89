namespace Game.Trips.Fishing;

/// <summary>The looks between which a thing can change.</summary>
public sealed class Materials : Component
{
    public Mesh[] List = [];
}
