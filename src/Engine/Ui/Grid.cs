using System.Numerics;

namespace Engine;

/// <summary>Arranges its visible children in rows, from left to right and from top to bottom. Skips children without a rectangle.</summary>
public class Grid : Layout
{
    public int Columns { get; set; } = 1;

    /// <summary>Space between the children of a row, and between rows.</summary>
    public float Gap { get; set; }

    /// <summary>Free space on the left and right (x), and above and below (y).</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Where the children go if the rectangle is larger than they need: (0, 1) upper left, (0.5, 0.5) in the middle.</summary>
    public Vector2 Align { get; set; } = new(0.5f, 0.5f);

    /// <summary>Makes the rectangle as wide as the children need.</summary>
    public bool FitsWidth { get; set; }

    /// <summary>Makes the rectangle as high as the children need.</summary>
    public bool FitsHeight { get; set; }

    public sealed override void Apply()
    {
        var needed = MeasureAll() + 2 * Padding;
        Rect.Size = new Vector2(FitsWidth ? needed.X : Rect.Width, FitsHeight ? needed.Y : Rect.Height);
        var freeHeight = Rect.Height - needed.Y;
        var freeHeightAbove = freeHeight * (1 - Align.Y);
        var top = Rect.Max.Y - Padding.Y - freeHeightAbove;
        var first = 0;
        while (first < Object.Children.Count)
        {
            var rowSize = MeasureRow(first, out var end);
            PlaceRow(first, end, rowSize, top);
            top -= rowSize.Y + Gap;
            first = end;
        }
    }

    void PlaceRow(int first, int end, Vector2 rowSize, float top)
    {
        var freeWidth = Rect.Width - 2 * Padding.X - rowSize.X;
        var left = Rect.Min.X + Padding.X + freeWidth * Align.X;
        for (var i = first; i < end; i++)
        {
            if (VisibleRect(i) is not { } child) continue;
            var freeHeight = rowSize.Y - child.Height;
            var bottom = top - rowSize.Y + freeHeight * Align.Y;
            child.Object.LocalPosition = new Vector3(new Vector2(left, bottom) - child.Min, child.Object.LocalPosition.Z);
            left += child.Width + Gap;
        }
    }

    /// <summary>Returns the size of all rows together.</summary>
    Vector2 MeasureAll()
    {
        var size = new Vector2(0, -Gap); // there is one fewer gap than rows
        var first = 0;
        while (first < Object.Children.Count)
        {
            var rowSize = MeasureRow(first, out var end);
            var hasVisibleChild = rowSize != default; // the last row may have none
            if (hasVisibleChild) size = new Vector2(Math.Max(size.X, rowSize.X), size.Y + rowSize.Y + Gap);
            first = end;
        }
        return Vector2.Max(size, Vector2.Zero);
    }

    /// <summary>Returns the size of the row that begins with the given child.</summary>
    /// <param name="end">index of the first child of the next row</param>
    Vector2 MeasureRow(int first, out int end)
    {
        var size = Vector2.Zero;
        var count = 0;
        for (end = first; end < Object.Children.Count && count < Columns; end++)
        {
            if (VisibleRect(end) is not { } child) continue;
            var gap = count > 0 ? Gap : 0;
            size = new Vector2(size.X + child.Width + gap, Math.Max(size.Y, child.Height));
            count++;
        }
        return size;
    }

    /// <summary>Returns the rectangle of a child, or null if the child is hidden or has none.</summary>
    Rect? VisibleRect(int index) => Object.Children[index] is { IsActiveSelf: true } child ? child.Get<Rect>() : null;
}

/// <summary>Arranges its children in one row, from left to right.</summary>
public sealed class Row : Grid
{
    public Row() => Columns = int.MaxValue;
}

/// <summary>Arranges its children in one column, from top to bottom.</summary>
public sealed class Column : Grid;
