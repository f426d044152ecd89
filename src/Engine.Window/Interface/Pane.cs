using System.Numerics;

namespace Engine.Window.Interface;

/// <summary>
/// A rectangle to which elements of the interface are clipped, in pixels from the upper left. Its corners may be round. Also used
/// for the bounds of elements.
/// </summary>
readonly record struct Pane(Vector2 Min, Vector2 Max, float Radius = 0)
{
    /// <summary>Returns the part that lies in both panes. All its corners get the larger radius.</summary>
    public Pane Intersect(in Pane other) =>
        new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max), Math.Max(Radius, other.Radius));

    /// <summary>Whether an area lies completely outside. Always true for an empty pane.</summary>
    public bool Misses(Vector2 min, Vector2 max) =>
        min.X >= Max.X || min.Y >= Max.Y || max.X <= Min.X || max.Y <= Min.Y || Min.X >= Max.X || Min.Y >= Max.Y;

    /// <summary>Whether an area lies completely inside and touches no round corner.</summary>
    public bool Covers(Vector2 min, Vector2 max)
    {
        if (min.X < Min.X || min.Y < Min.Y || max.X > Max.X || max.Y > Max.Y) return false;
        if (Radius <= 0) return true;
        var isBetweenLeftAndRightCorners = min.X >= Min.X + Radius && max.X <= Max.X - Radius;
        var isBetweenUpperAndLowerCorners = min.Y >= Min.Y + Radius && max.Y <= Max.Y - Radius;
        return isBetweenLeftAndRightCorners || isBetweenUpperAndLowerCorners;
    }
}
