namespace Content.World.Life;

/// <summary>Lets the rings on its object spread again and again.</summary>
sealed class Ripples : Ornament
{
    [NotCopied] FlatMark[] rings = [];

    public float SecondsPerRing { get; set; } = 3;

    protected override void Created() => rings = [.. Object.GetAll<FlatMark>().Where(mark => mark.Kind == FlatMarkKind.Ring)];

    protected override void Move()
    {
        for (var i = 0; i < rings.Length; i++) rings[i].Age = (float)((Time.Real / SecondsPerRing + Object.Position.X * .3 + 1000 + i / (double)rings.Length) % 1);
    }

    /// <param name="count">Rings on their way at the same time.</param>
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
