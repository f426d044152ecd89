using System.Numerics;

namespace Engine;

/// <summary>
/// Places the shown children of its object beside each other inside its rectangle, in their order, once a frame.
/// </summary>
public abstract class Arrangement : Widget
{
    public float Gap { get; set; }

    /// <summary>Where the children stand when there is room left: (0, 1) upper left, (0.5, 0.5) in the middle.</summary>
    public Vector2 Align { get; set; } = new(0.5f, 0.5f);

    /// <summary>Makes the rectangle as large as the children need, with <see cref="Padding"/> around them.</summary>
    public bool FitsChildren { get; set; }

    /// <summary>Free space at the left and right (x), above and below (y).</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Places the children now, for those who cannot wait for the end of the frame.</summary>
    public void Arrange() { }
}

/// <summary>Children from left to right.</summary>
public sealed class Row : Arrangement;

/// <summary>Children from top to bottom.</summary>
public sealed class Column : Arrangement;

/// <summary>Children in lines from left to right, the first line on top.</summary>
public sealed class Grid : Arrangement
{
    public int Columns { get; set; } = 1;
}
