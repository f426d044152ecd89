namespace Game.Staff;

/// <summary>The colour of one piece of clothing, loaded by the path of its "texture".</summary>
public sealed record ClothDye(Colour Colour);
