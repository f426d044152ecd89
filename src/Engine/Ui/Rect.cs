using System.Numerics;

namespace Engine;

/// <summary>
/// The room that an object of the interface takes, in canvas units. The pivot is the share of the rectangle that lies
/// on the object's position: (0.5, 0.5) is its middle, (0, 1) its upper left corner.
/// </summary>
public sealed class Rect : Component
{
    public Vector2 Size { get; set; } = new(100, 100);
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>The lower left corner, seen from the object.</summary>
    public Vector2 Min => -Size * Pivot;

    /// <summary>The upper right corner, seen from the object.</summary>
    public Vector2 Max => Min + Size;

    public Vector2 Center => Min + Size / 2;

    public bool Contains(Vector2 localPoint) =>
        localPoint.X >= Min.X && localPoint.X <= Max.X && localPoint.Y >= Min.Y && localPoint.Y <= Max.Y;
}
