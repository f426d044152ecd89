namespace Game.Staff;

/// <summary>The colour of a piece of clothing, loaded as a resource with a path such as "Textures/tex_yz/maozi03".</summary>
public sealed record ClothDye(Colour Colour);
