namespace Content.World.Life;

/// <summary>Rings that spread on the water again and again.</summary>
sealed class Ripples : Ornament
{
    [NotCopied] FlatMark[] rings = [];

    /// <summary>How long one ring spreads.</summary>
    public float SecondsPerRing { get; set; } = 3;

    protected override void Created() => rings = [.. Object.GetAll<FlatMark>().Where(mark => mark.Kind == FlatMarkKind.Ring)];

    protected override void Move()
    {
        // the position is added so that rings at different places are not in step, and 1000 so that the sum is never negative
        var time = Time.Real / SecondsPerRing + Object.Position.X * .3 + 1000;
        for (var i = 0; i < rings.Length; i++) rings[i].Age = (float)((time + i / (double)rings.Length) % 1);
    }

    /// <summary>Makes rings spread around an object.</summary>
    /// <param name="seconds">how long one ring spreads</param>
    /// <param name="count">number of rings that are visible at the same time</param>
    public static void Add(SceneObject thing, Vector2 halfSize, float alpha, float seconds, int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var ring = thing.Add<FlatMark>();
            ring.Kind = FlatMarkKind.Ring;
            ring.HalfSize = halfSize;
            ring.Alpha = alpha;
            ring.Shift = new(0, 0.012f, 0);
        }
        thing.Add<Ripples>().SecondsPerRing = seconds;
    }
}
