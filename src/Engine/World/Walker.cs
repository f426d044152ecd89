using System.Numerics;

namespace Engine;

/// <summary>Walks over flat ground to a destination, around every <see cref="Obstacle"/>. Walkers avoid each other.</summary>
public sealed class Walker : Component
{
    /// <summary>Half the width of a walker's body.</summary>
    internal const float BodyRadius = 0.35f;

    /// <summary>Walkers avoid each other when they are closer than this.</summary>
    const float AvoidanceDistance = 0.9f;

    /// <summary>A corner of the path counts as reached at this distance.</summary>
    const float ReachedDistance = 0.15f;

    static readonly List<Walker> all = [];

    readonly Queue<Vector3> path = [];
    Vector3 destination;

    /// <summary>While false, the walker stands still, and other code may rotate its object.</summary>
    public bool CanMove { get; set; }

    /// <summary>In world units per second.</summary>
    public float MaxSpeed { get; set; } = 1;

    /// <summary>In degrees per second.</summary>
    public float TurnSpeed { get; set; } = 360;

    /// <summary>Whether this walker steps aside for others. If not, it walks straight on, and only the others step aside.</summary>
    public bool MakesRoom { get; set; } = true;

    public bool HasArrived { get; private set; }

    /// <summary>Where to walk. If no path leads there, the walker stays where it is and never arrives.</summary>
    public Vector3 Destination
    {
        get => destination;
        set
        {
            destination = value;
            HasArrived = false;
            path.Clear();
            foreach (var corner in Footpath.Find(Object.Position, value)) path.Enqueue(corner);
        }
    }

    protected override void Shown() => all.Add(this);
    protected override void Hidden() => all.Remove(this);

    protected override void Frame()
    {
        if (!CanMove || !path.TryPeek(out var corner)) return;
        var place = Object.Position;
        var toCorner = (corner - place) with { Y = 0 };
        var step = MaxSpeed * Time.Delta;
        var isCornerReached = toCorner.Length() <= MathF.Max(ReachedDistance, step);
        if (isCornerReached)
        {
            path.Dequeue();
            HasArrived = path.Count == 0;
            return;
        }
        var ahead = Vector3.Normalize(toCorner);
        var direction = ahead + DirectionAside(place); // shorter than 1 when others block the way, so that the walker slows down
        var limitedDirection = direction / MathF.Max(1, direction.Length()); // never longer than 1, so that no walker exceeds MaxSpeed
        var next = place + limitedDirection * step;
        Object.Position = Obstacle.IsFree(next) ? next : place + ahead * step; // straight on if there is no room to step aside
        Turn(ahead);
    }

    /// <summary>
    /// Returns a sideways direction that avoids all walkers nearby. It points away from them and also to the left, so that two who meet
    /// pass each other.
    /// </summary>
    Vector3 DirectionAside(Vector3 place)
    {
        var aside = Vector3.Zero;
        if (!MakesRoom) return aside;
        foreach (var other in all)
        {
            var away = (place - other.Object.Position) with { Y = 0 };
            var distance = away.Length();
            if (other == this || distance is 0 or > AvoidanceDistance) continue;
            away /= distance;
            var left = new Vector3(away.Z, 0, -away.X);
            var strength = AvoidanceDistance / distance - 1;
            aside += (away + left) * strength;
        }
        return aside;
    }

    /// <summary>Turns the object towards a direction, as far as <see cref="TurnSpeed"/> allows in this frame.</summary>
    void Turn(Vector3 direction)
    {
        var yaw = Object.LocalEuler.Y;
        var targetYaw = Angles.ToEuler(Angles.RotationTowards(direction)).Y;
        var difference = Angles.Difference(yaw, targetYaw);
        var maxTurn = TurnSpeed * Time.Delta;
        Object.LocalEuler = new Vector3(0, yaw + Math.Clamp(difference, -maxTurn, maxTurn), 0);
    }
}
