using Content.World.Fish;

namespace Content.World.Life;

/// <summary>
/// Leans a swimming fish to one side, so that the player, who looks down at it, sees an eye, the flank and the fins. Flat fish lean the
/// other way and show their back, where they have both eyes.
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

    /// <summary>Returns the angle by which a fish leans. It leans to the other side while it turns round.</summary>
    /// <param name="right">how much the fish looks to the right: from 1 to -1 (to the left)</param>
    /// <param name="maxDegrees">the angle when it looks straight to the right</param>
    public static float DegreesFor(float right, float maxDegrees = Degrees) => maxDegrees * right / MathF.Sqrt(right * right + 0.05f);
}
