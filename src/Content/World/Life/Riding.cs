namespace Content.World.Life;

/// <summary>Moves its object along the path of its <see cref="PathMove"/> again and again, facing forward.</summary>
sealed class Riding : Component
{
    [NotCopied] Vector3 lastPosition;

    /// <summary>Speed in units per second.</summary>
    public float Speed { get; set; } = 1;

    protected override void LateFrame()
    {
        var path = Object.Get<PathMove>();
        if (path is not { Length: > 0 }) return;
        path.Distance = (path.Distance + Speed * Time.RealDelta) % path.Length;
        if (Object.Position != lastPosition) Object.LocalRotation = Angles.RotationTowards(Object.Position - lastPosition);
        lastPosition = Object.Position;
    }
}
