namespace Game.MyPathMove;

/// <summary>The ways on its children, end to end.</summary>
public sealed class PathGroup : PathBase
{
    protected override void FindCorners(List<Vector3> found) => Concatenate(Object.Children.Select(child => child.Get<PathBase>()), found);

    protected override IReadOnlyList<Vector3> Lay(IReadOnlyList<Vector3> corners) => [.. corners];

    /// <summary>A joint counts once. As long as one piece has no points there is no way at all.</summary>
    public static void Concatenate(IEnumerable<PathBase?> pieces, List<Vector3> way)
    {
        foreach (var piece in pieces)
        {
            if (!piece.IsAlive()) continue;
            if (piece.Points.Count == 0)
            {
                way.Clear();
                return;
            }
            var isJoined = way.Count > 0 && way[^1] == piece.Points[0];
            way.AddRange(isJoined ? piece.Points.Skip(1) : piece.Points);
        }
    }
}
