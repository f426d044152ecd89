using Content.World.Village;

namespace Content.World.Seas;

/// <summary>Colours the sunlight for one sea. The effect grows as the camera comes near.</summary>
sealed class SeaAir : Component
{
    /// <summary>Distances from the camera's target to the sea: full effect up to the first, no effect from the second on.</summary>
    const float Near = 12, Far = 32;

    Atmosphere atmosphere = null!;

    /// <inheritdoc cref="Atmosphere.SunTone"/>
    public Vector3 SunTone { get; set; }

    protected override void Created() => atmosphere = Object.Add<Atmosphere>();
    protected override void Started() => LateFrame();

    protected override void LateFrame() // after routines, which may move the camera to another sea at once
    {
        var distance = MathF.Abs(SeaPlan.LookedAtZ - Object.Position.Z);
        var strength = Ground.Smooth(Far, Near, distance);
        atmosphere.Enabled = strength > 0;
        atmosphere.SunTone = Vector3.Lerp(Vector3.One, SunTone, strength);
    }
}
