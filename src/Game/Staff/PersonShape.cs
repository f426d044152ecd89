namespace Game.Staff;

/// <summary>
/// The meshes that tell the small people in the village apart: the head with hair and hat, and the torso. Those of an employee are loaded
/// as a resource, by the number of the card; those of other people by the name.
/// </summary>
public sealed record PersonShape(Mesh Head, Mesh Torso);
