using System.Numerics;

namespace Engine.Window.Interface;

/// <summary>The part of the window in which something may be seen, in pixels from the upper left, with round corners.</summary>
readonly record struct Pane(Vector2 Min, Vector2 Max, float Radius = 0)
{
    public Pane Within(in Pane other) =>
        new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max), Math.Max(Radius, other.Radius));

    /// <summary>Whether nothing of an area can be seen.</summary>
    public bool Misses(Vector2 min, Vector2 max) =>
        min.X >= Max.X || min.Y >= Max.Y || max.X <= Min.X || max.Y <= Min.Y || Min.X >= Max.X || Min.Y >= Max.Y;

    /// <summary>Whether an area lies inside without touching a round corner.</summary>
    public bool Covers(Vector2 min, Vector2 max)
    {
        if (min.X < Min.X || min.Y < Min.Y || max.X > Max.X || max.Y > Max.Y) return false;
        return Radius <= 0 || min.X >= Min.X + Radius && max.X <= Max.X - Radius || min.Y >= Min.Y + Radius && max.Y <= Max.Y - Radius;
    }
}
