using Content.World.Fish;

namespace Content.World.Life;

/// <summary>
/// Tilts a swimming fish to one side, so that the player, who looks down at it, sees an eye, the flank and the fins. Flat fish tilt the
/// other way and show their back, which has both eyes.
/// </summary>
sealed class Leaning : Component
{
    const float Degrees = 48, FlatFishDegrees = -30;

    protected override void LateFrame()
    {
        if (!Stage.IsDrawn) return;
        var isFlat = Object.GetInChildren<FishDetailByScale>()?.Look.IsFlat == true;
        var degrees = DegreesFor(Object.Forward.X, isFlat ? FlatFishDegrees : Degrees);
        Object.LocalEuler = Object.LocalEuler with { Z = degrees };
    }

    /// <summary>Returns the angle by which a fish leans. The lean changes sides while the fish turns round.</summary>
    /// <param name="right">how far the fish faces right: 1 is straight right, -1 straight left</param>
    /// <param name="maxDegrees">the angle when it faces straight right</param>
    public static float DegreesFor(float right, float maxDegrees = Degrees) => maxDegrees * right / MathF.Sqrt(right * right + 0.05f);
}
