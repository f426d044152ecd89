using System.Numerics;

namespace Engine;

public enum FlatMarkKind
{
    /// <summary>Soft dark oval under a thing that moves.</summary>
    Shadow,

    /// <summary>Ripple that widens with its <see cref="FlatMark.Age"/>.</summary>
    Ring,

    /// <summary>Foam behind a boat, which is at the +z end.</summary>
    Wake,

    /// <summary>Warm light.</summary>
    Glow,
}

/// <summary>Something painted flat on the ground or the water around its object. It turns with the object's yaw.</summary>
public sealed class FlatMark : Component
{
    internal static List<FlatMark> All { get; } = [];

    public FlatMarkKind Kind { get; set; }

    /// <summary>Half its width (x) and half its length (z).</summary>
    public Vector2 HalfSize { get; set; } = Vector2.One;

    public float Alpha { get; set; } = 1;

    /// <summary>How far a ring has spread, 0..1.</summary>
    public float Age { get; set; }

    /// <summary>Moves the mark along the world's axes, however the object is turned: so a shadow falls away from the sun.</summary>
    public Vector3 Shift { get; set; }

    protected override void Shown() => All.Add(this);
    protected override void Hidden() => All.Remove(this);
}
