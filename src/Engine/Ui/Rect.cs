using System.Numerics;

namespace Engine;

/// <summary>The rectangle that an object of the interface occupies, in canvas units.</summary>
public sealed class Rect : Component
{
    public Vector2 Size { get; set; } = new(100, 100);

    /// <summary>
    /// The point of the rectangle that lies at the object's position, as a fraction of the size: (0.5, 0.5) is the middle, (0, 1) the upper
    /// left corner.
    /// </summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>The lower left corner in local coordinates.</summary>
    public Vector2 Min => -Size * Pivot;

    /// <summary>The upper right corner in local coordinates.</summary>
    public Vector2 Max => Min + Size;

    /// <summary>The middle in local coordinates.</summary>
    public Vector2 Center => Min + Size / 2;

    public bool Contains(Vector2 localPoint) =>
        localPoint.X >= Min.X && localPoint.X <= Max.X && localPoint.Y >= Min.Y && localPoint.Y <= Max.Y;
}
