using Content.World.Fish;

namespace Content.World.Life;

/// <summary>
/// Leans a fish that swims on the spot or along a path, so that the viewer, who looks down at it, sees an eye, the flank and the fins. Flat
/// fish lean to the other side and show their back, where they have both eyes.
/// </summary>
sealed class Leaning : Ornament
{
    const float Degrees = 48, FlatFishDegrees = -30;

    protected override void Move()
    {
        var look = Object.GetInChildren<FishDetailByScale>()?.Look;
        var right = Object.Forward.X; // 1 when the fish swims to the right, -1 to the left
        var turn = right / MathF.Sqrt(right * right + 0.05f);
        Object.LocalEuler = Object.LocalEuler with { Z = turn * (look?.Shape is "flat" or "ray" ? FlatFishDegrees : Degrees) };
    }
}
