using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the shortest way around all <see cref="Obstacle"/>s. Such a way only ever bends at their corners, so these are
/// all that has to be looked at.
/// </summary>
static class Footpath
{
    /// <summary>Corners lie a little farther out than bodies must stay, or a way along an edge would count as cut.</summary>
    const float Slack = 0.05f;

    /// <summary>The corners on the way and its end; nothing when there is no way.</summary>
    public static IEnumerable<Vector3> Find(Vector3 from, Vector3 to)
    {
        Vector2 start = new(from.X, from.Z), end = new(to.X, to.Z);
        List<Vector2> places = [end, .. Obstacle.All.SelectMany(obstacle => obstacle.Corners(Walker.BodyRadius + Slack)).Where(place => !IsBlocked(place))];
        var cameFrom = new Dictionary<Vector2, Vector2>();
        var lengths = new Dictionary<Vector2, float> { [start] = 0 };
        var open = new PriorityQueue<Vector2, float>([(start, 0)]);
        while (open.TryDequeue(out var place, out _))
        {
            if (place == end) return Trace().Reverse().Select(corner => new Vector3(corner.X, to.Y, corner.Y));
            foreach (var next in places)
            {
                var length = lengths[place] + Vector2.Distance(place, next);
                if (length >= lengths.GetValueOrDefault(next, float.MaxValue) || IsCut(place, next)) continue;
                (lengths[next], cameFrom[next]) = (length, place);
                open.Enqueue(next, length + Vector2.Distance(next, end));
            }
        }
        return [];

        IEnumerable<Vector2> Trace()
        {
            var place = end;
            do yield return place;
            while (cameFrom.TryGetValue(place, out place) && place != start);
        }
    }

    static bool IsBlocked(Vector2 place) => Obstacle.All.Exists(obstacle => obstacle.Holds(place, Walker.BodyRadius));

    /// <summary>Whoever already stands too near to something may still walk away from it.</summary>
    static bool IsCut(Vector2 from, Vector2 to) =>
        Obstacle.All.Exists(obstacle => obstacle.Cuts(from, to, obstacle.Holds(from, Walker.BodyRadius) || obstacle.Holds(to, Walker.BodyRadius) ? 0 : Walker.BodyRadius));
}
