namespace Content.World.Life;

/// <summary>Rolls, pitches and rises with the waves. Things that start side by side do not move in step.</summary>
sealed class Rocking : Ornament
{
    [NotCopied] float phase;
    [NotCopied] Vector3 restPosition, restEuler;

    /// <summary>Degrees to each side.</summary>
    public float Roll { get; set; } = 7;
    public float Pitch { get; set; } = 7;
    public float Rise { get; set; } = 0.03f;

    protected override void Started()
    {
        (restPosition, restEuler) = (Object.LocalPosition, Object.LocalEuler);
        phase = Object.Position.X * 1.7f + Object.Position.Z * 2.3f;
    }

    protected override void Move()
    {
        var time = (float)(Time.Real % 10000) + phase;
        Object.LocalEuler = restEuler + new Vector3(Pitch * MathF.Sin(time * 1.1f), 0, Roll * MathF.Sin(time * 1.4f));
        Object.LocalPosition = restPosition + new Vector3(0, Rise * MathF.Sin(time * 1.6f), 0);
    }
}
