namespace Content.World.Seas;

/// <summary>Light that belongs to one sea: it shines only while the camera is near.</summary>
sealed class SeaAir : Component
{
    const float Reach = 24;

    public Atmosphere Atmosphere { get; set; } = null!;

    protected override void Started() => Frame();
    protected override void Frame() => Atmosphere.Enabled = MathF.Abs(SeaPlan.LookedAt - Object.Position.Z) < Reach;
}
