namespace Content.World.Fish;

/// <summary>The numbers and colours that make a species. Lengths are shares of the fish's own length.</summary>
/// <param name="Nose">Small for a blunt head far forward.</param>
/// <param name="Stem">Thickness where the tail begins.</param>
/// <param name="Pattern">bands, band2, mask, line, half, patch, spots or saddle.</param>
/// <param name="Tail">fork, fan, veil, round, moon or none.</param>
/// <param name="BackFin">low, sail, shark, spike or none.</param>
/// <param name="Extra">barbel, sword, hammer, wing, lure or puff.</param>
sealed record FishLook(
    float Height, float Width, float Nose, float Stem,
    Colour Back, Colour Side, Colour Belly, string Pattern, Colour PatternColour,
    string Tail, string BackFin, Colour Fins, float Eye, string Extra);
