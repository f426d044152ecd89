namespace Content.World.Life;

/// <summary>Moves its object along an ellipse around its initial position, facing forward.</summary>
sealed class Circling : Ornament
{
    [NotCopied] Vector3 middle;

    /// <summary>Radii of the ellipse along x and along z.</summary>
    public Vector2 Radii { get; set; } = Vector2.One;

    /// <summary>Duration of one lap. Negative: in the opposite direction.</summary>
    public float Seconds { get; set; } = 10;

    /// <summary>Where the movement begins, as a share of the lap.</summary>
    public float Start { get; set; }

    /// <summary>
    /// Returns a start for a fish whose neighbours swim in circles of the same size, from the x position of its circle. Neighbours then
    /// swim almost in step instead of through each other.
    /// </summary>
    public static float StartAmongNeighbours(float x) => x * 0.12f;

    protected override void Started()
    {
        middle = Object.LocalPosition;
        Move();
    }

    protected override void Move()
    {
        var angle = (float)(Time.Real / Seconds % 1 + Start) * MathF.Tau;
        var (sine, cosine) = MathF.SinCos(angle);
        Object.LocalPosition = middle + new Vector3(cosine * Radii.X, 0, sine * Radii.Y);

        // the direction of movement, which a negative Seconds reverses
        var forward = new Vector2(-sine * Radii.X * Seconds, cosine * Radii.Y * Seconds);
        var yaw = MathF.Atan2(forward.X, forward.Y) * 180 / MathF.PI;
        Object.LocalEuler = new(0, yaw, 0);
    }
}
