namespace Content.World.People;

/// <summary>A person's pose. Angles are in degrees; if all are 0, the person stands upright with hanging arms.</summary>
readonly record struct Pose
{
    /// <summary>How far the body leans forwards.</summary>
    public float Lean { get; init; }

    /// <summary>How far the body turns to its right.</summary>
    public float Twist { get; init; }

    /// <summary>How far the body is raised, in units. The legs stay where they are.</summary>
    public float Rise { get; init; }

    /// <summary>Offset of the whole person, including the legs, in units.</summary>
    public Vector3 Shift { get; init; }

    /// <summary>How far the head bows forwards.</summary>
    public float Nod { get; init; }

    /// <summary>How far the head turns to its right.</summary>
    public float Look { get; init; }

    /// <summary>How far the head leans to its left.</summary>
    public float Tilt { get; init; }

    /// <summary>
    /// X swings the arm forwards: 0 is down, -90 forwards and -180 up. Y then swings it sideways: positive values move a hanging arm away
    /// from the body, negative values a raised one.
    /// </summary>
    public Vector2 LeftArm { get; init; }

    /// <inheritdoc cref="LeftArm"/>
    public Vector2 RightArm { get; init; }

    /// <summary>How far the right leg is in front and the left leg behind.</summary>
    public float Stride { get; init; }

    /// <summary>How far the tool points down. For the oar, how far its blade points back.</summary>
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
