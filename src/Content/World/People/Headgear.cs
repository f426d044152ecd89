namespace Content.World.People;

/// <summary>Hat or hairstyle of the small people in the village. From afar, it is what tells them apart.</summary>
enum Headgear { ConeHat, StrawHat, Cap, Buns, Grandfather, Scarf }
