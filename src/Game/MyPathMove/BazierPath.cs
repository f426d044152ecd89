namespace Game.MyPathMove;

/// <summary>One Bézier curve from the first marker to the last; those between only pull at it.</summary>
public sealed class BazierPath : PathBase
{
    public int SampleCount
    {
        get;
        set
        {
            field = value;
            Forget();
        }
    } = 100;

    protected override IReadOnlyList<Vector3> Lay(IReadOnlyList<Vector3> corners) =>
        corners.Count == 0 ? [] : [.. Enumerable.Range(0, Math.Max(0, SampleCount)).Select(i => Evaluate(i / (float)SampleCount, corners)), corners[^1]];

    /// <summary>The point at a share of the curve: between neighbours, then between those points, until one is left.</summary>
    public static Vector3 Evaluate(float t, IReadOnlyList<Vector3> corners)
    {
        var points = corners.ToArray();
        for (var left = points.Length - 1; left > 0; left--)
            for (var i = 0; i < left; i++) points[i] = Vector3.Lerp(points[i], points[i + 1], t);
        return points[0];
    }
}
