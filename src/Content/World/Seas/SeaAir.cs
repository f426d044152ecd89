using Content.World.Village;

namespace Content.World.Seas;

/// <summary>Light that belongs to one sea: it comes up as the camera gets near.</summary>
sealed class SeaAir : Component
{
    const float Near = 12, Far = 32;

    Atmosphere atmosphere = null!;

    /// <inheritdoc cref="Atmosphere.SunTone"/>
    public Vector3 SunTone { get; set; }

    protected override void Created() => atmosphere = Object.Add<Atmosphere>();
    protected override void Started() => Frame();

    protected override void Frame()
    {
        var share = Ground.Smooth(Far, Near, MathF.Abs(SeaPlan.LookedAt - Object.Position.Z));
        atmosphere.Enabled = share > 0;
        atmosphere.SunTone = Vector3.Lerp(Vector3.One, SunTone, share);
    }
}
