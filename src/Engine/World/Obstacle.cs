using System.Numerics;

namespace Engine;

/// <summary>An upright box that a <see cref="Walker"/> goes around. It stands along the axes of the world and does not move.</summary>
public sealed class Obstacle : Component
{
    internal static List<Obstacle> All { get; } = [];

    /// <summary>Extent along x and z; the object is its middle.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    Vector2 Middle => new(Object.Position.X, Object.Position.Z);

    protected override void Shown() => All.Add(this);
    protected override void Hidden() => All.Remove(this);

    internal static bool IsFree(Vector3 place)
    {
        foreach (var obstacle in All)
            if (obstacle.Holds(new Vector2(place.X, place.Z), 0)) return false;
        return true;
    }

    internal bool Holds(Vector2 place, float margin)
    {
        var distance = Vector2.Abs(place - Middle) - Size / 2;
        return distance.X < margin && distance.Y < margin;
    }

    /// <summary>Where a way around it can bend, so far from its edges.</summary>
    internal IEnumerable<Vector2> Corners(float margin)
    {
        var half = Size / 2 + new Vector2(margin);
        return [Middle - half, Middle + half, Middle + new Vector2(half.X, -half.Y), Middle + new Vector2(-half.X, half.Y)];
    }

    /// <summary>Whether a straight way comes nearer than the margin.</summary>
    internal bool Cuts(Vector2 from, Vector2 to, float margin)
    {
        var (low, high) = (Middle - Size / 2 - new Vector2(margin), Middle + Size / 2 + new Vector2(margin));
        float enters = 0, leaves = 1;
        for (var axis = 0; axis < 2; axis++)
        {
            var length = to[axis] - from[axis];
            if (MathF.Abs(length) < 1e-6f)
            {
                if (from[axis] <= low[axis] || from[axis] >= high[axis]) return false;
                continue;
            }
            var (a, b) = ((low[axis] - from[axis]) / length, (high[axis] - from[axis]) / length);
            (enters, leaves) = (MathF.Max(enters, MathF.Min(a, b)), MathF.Min(leaves, MathF.Max(a, b)));
        }
        return enters < leaves;
    }
}
