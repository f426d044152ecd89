using Content.World.Village;

namespace Content.World.Seas;

/// <summary>Tints the sunlight for one sea. The effect grows as the camera approaches.</summary>
sealed class SeaAir : Component
{
    /// <summary>Distances from the camera's target to the sea: full effect up to the first, no effect beyond the second.</summary>
    const float Near = 12, Far = 32;

    Atmosphere atmosphere = null!;

    /// <inheritdoc cref="Atmosphere.SunTone"/>
    public Vector3 SunTone { get; set; }

    protected override void Created() => atmosphere = Object.Add<Atmosphere>();
    protected override void Started() => LateFrame();

    protected override void LateFrame() // after routines, which may jump the camera to another sea
    {
        var distance = MathF.Abs(SeaPlan.LookedAtZ - Object.Position.Z);
        var strength = Ground.Smooth(Far, Near, distance);
        atmosphere.Enabled = strength > 0;
        atmosphere.SunTone = Vector3.Lerp(Vector3.One, SunTone, strength);
    }
}
