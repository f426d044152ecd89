namespace Game.Staff;

/// <summary>
/// The meshes that distinguish the small people in the village: the head with hair and hat, and the torso. They are loaded as a resource,
/// by card number for employees and by name for other people.
/// </summary>
public sealed record PersonShape(Mesh Head, Mesh Torso);
