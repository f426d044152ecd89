namespace Content.World.Seas;

/// <summary>
/// Sets the range of z in which the water turns from bright to dark. In front of the village, this range is fixed. At sea, it follows the
/// camera, so that the water always gets darker from the top to the bottom of the screen.
/// </summary>
sealed class SeaDepths : Component
{
    public Water Water { get; set; } = null!;

    protected override void Started() => LateFrame();

    protected override void LateFrame() // after routines, which may jump the camera to another sea
    {
        var lookedAtZ = SeaPlan.LookedAtZ;
        var atSea = Math.Clamp(lookedAtZ / SeaPlan.FirstSea.Z, 0, 1); // 0 in the village, 1 from the first sea on
        Water.ShallowZ = float.Lerp(-3, lookedAtZ + 16, atSea);
        Water.DeepZ = float.Lerp(-20, lookedAtZ - 17, atSea);
    }
}
