using Content.World.Fish;
using Content.World.Life;

namespace Content.World.Aquarium;

/// <summary>
/// Makes the fish of a display stand swim from side to side in its tank. It shows its side and some of its face, as on the cards, and faces
/// the viewer while it turns. Every fish is scaled to fit.
/// </summary>
sealed class TankSwimming : Ornament
{
    /// <summary>Largest width and height of a fish on the screen.</summary>
    static readonly Vector2 maxFishSize = new(2.55f, 1.5f);

    /// <summary>Width of the water in which the fish swims.</summary>
    const float SwimWidth = 3.1f;

    /// <summary>Seconds that the fish takes to swim across the tank and back.</summary>
    const float RoundSeconds = 17;

    /// <summary>How far the fish faces away from the viewer, in degrees. At 90, only its side would be visible.</summary>
    const float SideViewYaw = 68;

    [NotCopied] SceneObject? measuredFish;
    [NotCopied] Vector3 middle;

    /// <summary>How far the fish swims to each side.</summary>
    [NotCopied] float reach;

    /// <summary>Parent of the fish.</summary>
    public SceneObject Anchor { get; set; } = null!;

    /// <summary>Where the fish starts, as a share of the round.</summary>
    public float Start { get; set; }

    protected override void Started() => middle = Object.LocalPosition;

    protected override void Move()
    {
        var fish = Anchor.Children.Count > 0 ? Anchor.Children[^1] : null;
        if (fish != measuredFish) Fit(fish);

        var angle = (float)(Time.Real / RoundSeconds % 1 + Start) * MathF.Tau;
        var (sine, cosine) = MathF.SinCos(angle);
        var heading = cosine / MathF.Sqrt(cosine * cosine + 0.06f); // 1 on the way to the right, -1 on the way back
        var rise = MathF.Sin(angle * 3);
        Object.LocalPosition = middle + new Vector3(reach * sine, 0.06f * rise, 0);
        Object.LocalEuler = new(0, 180 - SideViewYaw * heading, 0);

        var breath = 0.02f * MathF.Sin(angle * 8); // about every two seconds
        Object.LocalScale = new(1 + 2 * breath, 1 + breath, 1);
    }

    /// <summary>Makes a new fish look ahead, scales it to the tank, and centres it on this object.</summary>
    void Fit(SceneObject? fish)
    {
        measuredFish = fish;
        if (fish == null) return;

        // turned until its nose points ahead, because the models of giants face backwards
        var toOwnAxes = Quaternion.Inverse(Object.Rotation);
        var body = fish.GetInChildren<MeshView>()!.Object;
        var nose = Vector3.Transform(Vector3.Transform(Vector3.UnitZ, body.Rotation), toOwnAxes);
        Anchor.LocalRotation *= Angles.Yaw(-MathF.Atan2(nose.X, nose.Z) * 180 / MathF.PI);

        // scaled to the tank
        var extent = new Extent(fish.AllInChildren<MeshView>(), Object.Rotation);
        var (sine, cosine) = MathF.SinCos(SideViewYaw * MathF.PI / 180);
        var width = extent.Size.Z * sine + extent.Size.X * cosine; // on the screen, from its length and its thickness
        var scale = MathF.Min(maxFishSize.X / width, maxFishSize.Y / extent.Size.Y);

        // centred on this object
        var fromMiddle = Anchor.Position - extent.Middle;
        Anchor.LocalPosition = Vector3.Transform(fromMiddle, toOwnAxes) * scale;
        Anchor.LocalScale *= scale;
        reach = (SwimWidth - width * scale) / 2;
    }
}
