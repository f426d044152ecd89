namespace Content.World.Life;

/// <summary>
/// Rings that spread in waves from an object in the water, with a pause after each wave. They stay where they began, even if the object
/// moves on.
/// </summary>
sealed class Ripples : Ornament
{
    /// <summary>How long one ring spreads, as a share of the time from one wave to the next.</summary>
    const float SpreadingShare = 0.6f;

    /// <summary>Time from one ring of a wave to the next, as a share of the time for which one ring spreads.</summary>
    const float Delay = 0.25f;

    /// <summary>Number of ripples shown so far. It keeps ripples that appear at the same time out of step.</summary>
    static int shownCount;

    [NotCopied] FlatMark[] rings = [];

    /// <summary>When the first wave began.</summary>
    [NotCopied] double start;

    /// <summary>Number of the current wave.</summary>
    [NotCopied] int wave;

    /// <summary>Where the current wave began, in the world.</summary>
    [NotCopied] Vector3 middle;

    /// <summary>Time from one wave of rings to the next.</summary>
    public float SecondsPerWave { get; set; } = 5;

    protected override void Created() => rings = [.. Object.GetAll<FlatMark>().Where(mark => mark.Kind == FlatMarkKind.Ring)];

    protected override void Shown()
    {
        var elapsedShare = shownCount * 0.37 % 1; // the first wave is already in progress
        start = Time.Real - elapsedShare * SecondsPerWave;
        wave = -1; // no wave yet
        shownCount++;
    }

    protected override void Move()
    {
        var wavesSinceStart = (Time.Real - start) / SecondsPerWave;
        var position = Object.Position;
        if (wave != (int)wavesSinceStart)
        {
            wave = (int)wavesSinceStart;
            middle = position; // a new wave begins at the current position
        }
        var progress = (float)(wavesSinceStart - wave) / SpreadingShare; // 1 when the first ring has spread
        for (var i = 0; i < rings.Length; i++)
        {
            rings[i].Age = Math.Clamp(progress - Delay * i, 0, 1);
            rings[i].Shift = middle - position + new Vector3(0, 0.012f, 0);
        }
    }

    /// <summary>Makes rings spread around an object.</summary>
    /// <param name="seconds">time from one wave of rings to the next</param>
    /// <param name="count">number of rings in a wave</param>
    public static void Add(SceneObject thing, Vector2 halfSize, float alpha, float seconds, int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var ring = thing.Add<FlatMark>();
            ring.Kind = FlatMarkKind.Ring;
            ring.HalfSize = halfSize;
            ring.Alpha = alpha;
        }
        thing.Add<Ripples>().SecondsPerWave = seconds;
    }
}
