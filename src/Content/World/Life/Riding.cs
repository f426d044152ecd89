namespace Content.World.Life;

/// <summary>Goes round and round on the way of its <see cref="PathMove"/>, looking ahead.</summary>
sealed class Riding : Component
{
    [NotCopied] Vector3 last;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 1;

    protected override void LateFrame()
    {
        if (Object.Get<PathMove>() is not { Length: > 0 } way) return;
        way.Distance = (way.Distance + Speed * Time.RealDelta) % way.Length;
        if (Object.Position != last) Object.LocalRotation = Angles.Looking(Object.Position - last);
        last = Object.Position;
    }
}
