using System.Numerics;

namespace Engine;

/// <summary>Walks over level ground to a place, around every <see cref="Obstacle"/>. Walkers make room for each other.</summary>
public sealed class Walker : Component
{
    /// <summary>Half the width of somebody who walks.</summary>
    internal const float BodyRadius = 0.35f;

    /// <summary>Nearer than this, walkers step aside.</summary>
    const float Elbowroom = 0.9f;

    const float Near = 0.15f;

    static readonly List<Walker> all = [];

    readonly Queue<Vector3> way = [];
    Vector3 destination;

    /// <summary>While false it stands, and its object can be turned by others.</summary>
    public bool CanMove { get; set; }

    /// <summary>Units a second.</summary>
    public float MaxSpeed { get; set; } = 1;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed { get; set; } = 360;

    /// <summary>Steps aside for others. Who does not walks straight on, and leaves it to them.</summary>
    public bool MakesRoom { get; set; } = true;

    public bool HasArrived { get; private set; }

    /// <summary>Where to walk. What cannot be reached is never arrived at.</summary>
    public Vector3 Destination
    {
        get => destination;
        set
        {
            (destination, HasArrived) = (value, false);
            way.Clear();
            foreach (var corner in Footpath.Find(Object.Position, value)) way.Enqueue(corner);
        }
    }

    protected override void Shown() => all.Add(this);
    protected override void Hidden() => all.Remove(this);

    protected override void Frame()
    {
        if (!CanMove || !way.TryPeek(out var corner)) return;
        var place = Object.Position;
        var left = (corner - place) with { Y = 0 };
        var step = MaxSpeed * Time.Delta;
        if (left.Length() <= MathF.Max(Near, step))
        {
            way.Dequeue();
            HasArrived = way.Count == 0;
            return;
        }
        var ahead = Vector3.Normalize(left);
        var next = place + Vector3.Normalize(ahead + StepAside(place)) * step;
        Object.Position = Obstacle.IsFree(next) ? next : place + ahead * step;
        Turn(ahead);
    }

    /// <summary>Away from those who are near, and past them on the same side as they do.</summary>
    Vector3 StepAside(Vector3 place)
    {
        var aside = Vector3.Zero;
        if (!MakesRoom) return aside;
        foreach (var other in all)
        {
            var apart = (place - other.Object.Position) with { Y = 0 };
            var distance = apart.Length();
            if (other == this || distance is 0 or > Elbowroom) continue;
            apart /= distance;
            aside += (apart + new Vector3(apart.Z, 0, -apart.X)) * (1 - distance / Elbowroom);
        }
        return aside;
    }

    void Turn(Vector3 ahead)
    {
        var yaw = Object.LocalEuler.Y;
        var difference = Angles.Difference(yaw, Angles.ToEuler(Angles.Looking(ahead)).Y);
        var most = TurnSpeed * Time.Delta;
        Object.LocalEuler = new Vector3(0, yaw + Math.Clamp(difference, -most, most), 0);
    }
}
