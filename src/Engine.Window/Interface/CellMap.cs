using System.Numerics;

namespace Engine.Window.Interface;

/// <summary>A rectangular part of a picture, in pixels from the upper left.</summary>
readonly record struct Area(int X, int Y, int Width, int Height)
{
    public bool Touches(in Pane bounds) => !bounds.Misses(new Vector2(X, Y), new Vector2(X + Width, Y + Height));
}

/// <summary>Marks parts of a picture. The picture is divided into square cells, which are marked as a whole.</summary>
sealed class CellMap(int width, int height)
{
    const int CellSize = 32;

    readonly int columns = CellCount(width), rows = CellCount(height);
    readonly bool[] cells = new bool[CellCount(width) * CellCount(height)];

    /// <summary>Marks all cells that these bounds touch.</summary>
    public void Mark(in Pane bounds)
    {
        if (bounds.Misses(Vector2.Zero, new Vector2(width, height))) return;
        var left = CellAt(bounds.Min.X, columns);
        var right = CellAt(bounds.Max.X, columns);
        var top = CellAt(bounds.Min.Y, rows);
        var bottom = CellAt(bounds.Max.Y, rows);
        for (var row = top; row <= bottom; row++) CellsFrom(left, row, right - left + 1).Fill(true);
    }

    /// <summary>Fills the list with the marked areas, merged into a few rectangles, and removes all marks.</summary>
    public void Take(List<Area> areas)
    {
        areas.Clear();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                if (cells[row * columns + column]) areas.Add(TakeBlock(column, row));
    }

    /// <summary>
    /// Removes the marks from a rectangle of cells and returns its area. It begins at the given cell, and extends to the right as
    /// far as cells are marked, then down as long as all cells of that width are marked.
    /// </summary>
    Area TakeBlock(int column, int row)
    {
        var restOfRow = CellsFrom(column, row, columns - column);
        var firstUnmarked = restOfRow.IndexOf(false);
        var count = firstUnmarked < 0 ? restOfRow.Length : firstUnmarked;
        var endRow = row;
        do
        {
            CellsFrom(column, endRow, count).Clear();
            endRow++;
        }
        while (endRow < rows && !CellsFrom(column, endRow, count).Contains(false));

        // the last cells may reach beyond the picture
        var x = column * CellSize;
        var y = row * CellSize;
        return new Area(x, y, Math.Min(count * CellSize, width - x), Math.Min((endRow - row) * CellSize, height - y));
    }

    /// <summary>Returns some cells of a row, from left to right.</summary>
    Span<bool> CellsFrom(int column, int row, int count) => cells.AsSpan(row * columns + column, count);

    static int CellCount(int pixels) => (pixels + CellSize - 1) / CellSize;

    static int CellAt(float pixel, int count) => Math.Clamp((int)(pixel / CellSize), 0, count - 1);
}
