using System.Numerics;

namespace Engine;

/// <summary>
/// Later kinds are drawn over earlier ones. flatmark.frag has a function for each, with the same name in lower case. flatmark.vert contains
/// some of the numbers.
/// </summary>
public enum FlatMarkKind
{
    /// <summary>The dark shape of a whale under water. Its nose is at the +z end.</summary>
    Whale,

    /// <summary>The reflection of the evening sun in the water.</summary>
    Sun,

    /// <summary>The reflection of the moon in the water.</summary>
    Moon,

    /// <summary>A patch of warm light.</summary>
    Glow,

    /// <summary>Foam behind a boat. The boat is at the +z end.</summary>
    Wake,

    /// <summary>A ripple on the water. It widens with its <see cref="FlatMark.Age"/>.</summary>
    Ring,

    /// <summary>A soft dark oval under something that moves.</summary>
    Shadow,
}

/// <summary>A flat picture on the ground or water around its object. It follows the object's yaw.</summary>
public sealed class FlatMark : WorldLook
{
    internal static List<FlatMark> All { get; } = [];

    public FlatMarkKind Kind { get; set; } = FlatMarkKind.Shadow;

    /// <summary>Half the width (x) and half the length (z).</summary>
    public Vector2 HalfSize { get; set; } = Vector2.One;

    public float Alpha { get; set; } = 1;

    /// <summary>For a <see cref="FlatMarkKind.Ring"/>: how far it has spread, from 0 to 1. It is invisible at 0 and at 1.</summary>
    public float Age { get; set; }

    /// <summary>
    /// Offset along the world's axes, regardless of the object's rotation, so that a shadow always falls away from the sun.
    /// </summary>
    public Vector3 Shift { get; set; }

    protected override void Shown() => All.Add(this);
    protected override void Hidden() => All.Remove(this);
}
