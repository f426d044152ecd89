namespace Content.World.Life;

/// <summary>Wanders around its first place on an ellipse, looking ahead.</summary>
sealed class Circling : Ornament
{
    [NotCopied] Vector3 middle;

    public Vector2 Radii { get; set; } = Vector2.One;

    /// <summary>For one round; negative goes the other way around.</summary>
    public float Seconds { get; set; } = 10;

    /// <summary>Share of the round at which it starts.</summary>
    public float Start { get; set; }

    /// <summary>Degrees by which it leans over.</summary>
    public float Lean { get; set; }

    protected override void Started()
    {
        middle = Object.LocalPosition;
        Move();
    }

    protected override void Move()
    {
        var (sine, cosine) = MathF.SinCos((float)(Time.Real / Seconds % 1 + Start) * MathF.Tau);
        Object.LocalPosition = middle + new Vector3(cosine * Radii.X, 0, sine * Radii.Y);
        var yaw = MathF.Atan2(-sine * Radii.X * Seconds, cosine * Radii.Y * Seconds) * 180 / MathF.PI;
        Object.LocalEuler = new(0, yaw, Lean);
    }
}
