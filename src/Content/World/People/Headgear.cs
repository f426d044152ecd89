namespace Content.World.People;

/// <summary>
/// Hat or hairstyle of the small people in the village. Employees and storytellers have their own, see <see cref="EmployeeMeshes"/>.
/// </summary>
enum Headgear { ConeHat, StrawHat, Cap, Buns, Grandfather, Scarf }
