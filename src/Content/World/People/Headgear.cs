namespace Content.World.People;

/// <summary>What makes people different from afar.</summary>
enum Headgear { ConeHat, StrawHat, Cap, Buns, Grandfather, Scarf }
