using System.Numerics;

namespace Engine;

/// <summary>
/// Places the shown children that have a rectangle in lines from left to right, the first line on top, in their order.
/// </summary>
public class Grid : Layout
{
    public int Columns { get; set; } = 1;

    /// <summary>Between two children, and between two lines.</summary>
    public float Gap { get; set; }

    /// <summary>Free space at the left and right (x), above and below (y).</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Where the children stand when there is room left: (0, 1) upper left, (0.5, 0.5) in the middle.</summary>
    public Vector2 Align { get; set; } = new(0.5f, 0.5f);

    /// <summary>Makes the rectangle as wide as the children need.</summary>
    public bool FitsWidth { get; set; }

    /// <summary>Makes the rectangle as high as the children need.</summary>
    public bool FitsHeight { get; set; }

    public sealed override void Apply()
    {
        var needed = MeasureAll() + 2 * Padding;
        Rect.Size = new Vector2(FitsWidth ? needed.X : Rect.Width, FitsHeight ? needed.Y : Rect.Height);
        var free = Rect.Size - needed;
        var top = Rect.Max.Y - Padding.Y - free.Y * (1 - Align.Y);
        for (var next = 0; next < Object.Children.Count;)
        {
            var line = MeasureLine(next, out var end);
            var left = Rect.Min.X + Padding.X + (Rect.Width - 2 * Padding.X - line.X) * Align.X;
            for (; next < end; next++)
            {
                if (Placed(next) is not { } child) continue;
                var bottom = top - line.Y + (line.Y - child.Height) * Align.Y;
                child.Object.LocalPosition = new Vector3(new Vector2(left, bottom) - child.Min, child.Object.LocalPosition.Z);
                left += child.Width + Gap;
            }
            top -= line.Y + Gap;
        }
    }

    Vector2 MeasureAll()
    {
        var size = new Vector2(0, -Gap);
        for (var next = 0; next < Object.Children.Count;)
        {
            var line = MeasureLine(next, out next);
            if (line != default) size = new Vector2(Math.Max(size.X, line.X), size.Y + line.Y + Gap);
        }
        return Vector2.Max(size, Vector2.Zero);
    }

    Vector2 MeasureLine(int first, out int end)
    {
        var size = Vector2.Zero;
        var count = 0;
        for (end = first; end < Object.Children.Count && count < Columns; end++)
        {
            if (Placed(end) is not { } child) continue;
            size = new Vector2(size.X + child.Width + (count > 0 ? Gap : 0), Math.Max(size.Y, child.Height));
            count++;
        }
        return size;
    }

    Rect? Placed(int index) => Object.Children[index] is { IsActiveSelf: true } child ? child.Get<Rect>() : null;
}

/// <summary>Children from left to right.</summary>
public sealed class Row : Grid
{
    public Row() => Columns = int.MaxValue;
}

/// <summary>Children from top to bottom.</summary>
public sealed class Column : Grid;
