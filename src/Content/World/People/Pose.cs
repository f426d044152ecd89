namespace Content.World.People;

/// <summary>
/// How a person holds themselves, in degrees. Arms hang down at 0 and swing forwards below it.
/// </summary>
readonly record struct Pose
{
    /// <summary>Of the body forwards.</summary>
    public float Lean { get; init; }
    public float Twist { get; init; }

    /// <summary>Of the body, in units.</summary>
    public float Rise { get; init; }

    /// <summary>Of the whole person, legs too.</summary>
    public Vector3 Shift { get; init; }

    public float Nod { get; init; }
    public float Look { get; init; }
    public float Tilt { get; init; }

    /// <summary>Forwards (x) and away from the body (y).</summary>
    public Vector2 LeftArm { get; init; }
    public Vector2 RightArm { get; init; }

    /// <summary>Of the legs: the left one back and the right one forwards.</summary>
    public float Stride { get; init; }

    /// <summary>Of the tool downwards.</summary>
    public float Tool { get; init; }

    public Vector2 BothArms { init => LeftArm = RightArm = value; }

    public static Pose Between(in Pose a, in Pose b, float share) => new()
    {
        Lean = float.Lerp(a.Lean, b.Lean, share),
        Twist = float.Lerp(a.Twist, b.Twist, share),
        Rise = float.Lerp(a.Rise, b.Rise, share),
        Shift = Vector3.Lerp(a.Shift, b.Shift, share),
        Nod = float.Lerp(a.Nod, b.Nod, share),
        Look = float.Lerp(a.Look, b.Look, share),
        Tilt = float.Lerp(a.Tilt, b.Tilt, share),
        LeftArm = Vector2.Lerp(a.LeftArm, b.LeftArm, share),
        RightArm = Vector2.Lerp(a.RightArm, b.RightArm, share),
        Stride = float.Lerp(a.Stride, b.Stride, share),
        Tool = float.Lerp(a.Tool, b.Tool, share),
    };
}
