namespace Game.MyPathMove;

/// <summary>Joins the paths of its child objects into one path.</summary>
public sealed class PathGroup : PathBase
{
    protected override void CollectControlPoints(List<Vector3> result) =>
        Concatenate(Object.Children.Select(child => child.Get<PathBase>()), result);

    protected override IReadOnlyList<Vector3> ComputePoints(IReadOnlyList<Vector3> controlPoints) => [.. controlPoints];

    /// <summary>
    /// Adds the points of all pieces to a list. A point that ends one piece and starts the next is added once. If any piece has no points
    /// yet, the result is an empty list.
    /// </summary>
    public static void Concatenate(IEnumerable<PathBase?> pieces, List<Vector3> result)
    {
        foreach (var piece in pieces)
        {
            if (!piece.IsAlive()) continue;
            if (piece.Points.Count == 0)
            {
                result.Clear();
                return;
            }
            var startsAtLastPoint = result.Count > 0 && result[^1] == piece.Points[0];
            result.AddRange(startsAtLastPoint ? piece.Points.Skip(1) : piece.Points);
        }
    }
}
