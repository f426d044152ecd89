namespace Content.World.Seas;

/// <summary>
/// Every picture should go from bright water above to deep water below. Before the village the depths lie still; out at
/// sea they follow the camera.
/// </summary>
sealed class SeaDepths : Component
{
    public Water Water { get; set; } = null!;

    protected override void Started() => Frame();

    protected override void Frame()
    {
        var look = SeaPlan.LookedAt;
        var seaward = Math.Clamp(look / SeaPlan.FirstCamera.Z, 0, 1);
        Water.ShallowZ = float.Lerp(-3, look + 16, seaward);
        Water.DeepZ = float.Lerp(-20, look - 17, seaward);
    }
}
