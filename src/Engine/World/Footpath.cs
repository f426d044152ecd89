using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the shortest path around all <see cref="Obstacle"/>s with the A* algorithm. A shortest path only bends at corners of obstacles,
/// so these are the only nodes.
/// </summary>
static class Footpath
{
    /// <summary>Paths keep this additional distance from the obstacles. Without it, a path along a side would count as blocked.</summary>
    const float Slack = 0.05f;

    /// <summary>Returns the corners of the path and its end, without the start. Empty: there is no path.</summary>
    public static IEnumerable<Vector3> Find(Vector3 from, Vector3 to)
    {
        var start = new Vector2(from.X, from.Z);
        var end = new Vector2(to.X, to.Z);
        var corners = Obstacle.All.SelectMany(obstacle => obstacle.Corners(Walker.BodyRadius + Slack));
        List<Vector2> nodes = [end, .. corners.Where(corner => !IsBlocked(corner))];

        var lengths = new Dictionary<Vector2, float> { [start] = 0 }; // of the shortest path found so far to each node
        var previous = new Dictionary<Vector2, Vector2>(); // the node before each node on that path

        // nodes to continue from, first the one whose path to the end may be the shortest
        var openNodes = new PriorityQueue<Vector2, float>([(start, 0)]);
        while (openNodes.TryDequeue(out var node, out _))
        {
            if (node == end) return StepsFromEnd().Reverse().Select(step => new Vector3(step.X, to.Y, step.Y));
            foreach (var next in nodes)
            {
                var length = lengths[node] + Vector2.Distance(node, next);
                var isShorter = length < lengths.GetValueOrDefault(next, float.MaxValue);
                if (!isShorter || IsCut(node, next)) continue;
                lengths[next] = length;
                previous[next] = node;
                var shortestPossible = length + Vector2.Distance(next, end);
                openNodes.Enqueue(next, shortestPossible);
            }
        }
        return [];

        IEnumerable<Vector2> StepsFromEnd()
        {
            yield return end;
            var step = end;
            while (previous.TryGetValue(step, out var before) && before != start)
            {
                yield return before;
                step = before;
            }
        }
    }

    static bool IsBlocked(Vector2 place) => Obstacle.All.Exists(obstacle => obstacle.Contains(place, Walker.BodyRadius));

    /// <summary>
    /// Whether an obstacle blocks the straight path between two points. The path must leave room for a walker's body, unless one of the
    /// points is already too close to the obstacle: otherwise a walker who stands there could not leave.
    /// </summary>
    static bool IsCut(Vector2 from, Vector2 to) => Obstacle.All.Exists(obstacle =>
    {
        var isPointTooClose = obstacle.Contains(from, Walker.BodyRadius) || obstacle.Contains(to, Walker.BodyRadius);
        return obstacle.IsCrossedBy(from, to, margin: isPointTooClose ? 0 : Walker.BodyRadius);
    });
}
