using System.Numerics;

namespace Engine.Window.Interface;

/// <summary>An upright part of a picture, in pixels from the upper left.</summary>
readonly record struct Area(int X, int Y, int Width, int Height)
{
    public bool Touches(in Pane bounds) => !bounds.Misses(new Vector2(X, Y), new Vector2(X + Width, Y + Height));
}

/// <summary>Marks on a picture, in small cells.</summary>
sealed class CellMap(int width, int height)
{
    const int CellSize = 32;

    readonly int columns = (width + CellSize - 1) / CellSize, rows = (height + CellSize - 1) / CellSize;
    readonly bool[] cells = new bool[((width + CellSize - 1) / CellSize) * ((height + CellSize - 1) / CellSize)];

    public void Mark(in Pane bounds)
    {
        if (bounds.Misses(Vector2.Zero, new Vector2(width, height))) return;
        var (left, right) = (Cell(bounds.Min.X, columns), Cell(bounds.Max.X, columns));
        var (top, bottom) = (Cell(bounds.Min.Y, rows), Cell(bounds.Max.Y, rows));
        for (var row = top; row <= bottom; row++) cells.AsSpan(row * columns + left, right - left + 1).Fill(true);
    }

    /// <summary>Takes all marks off and gives them as few areas.</summary>
    public void Take(List<Area> areas)
    {
        areas.Clear();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                if (cells[row * columns + column]) areas.Add(TakeBlock(column, row));
    }

    /// <summary>As far to the right as marks go, then as far down as whole lines of them go.</summary>
    Area TakeBlock(int column, int row)
    {
        var line = cells.AsSpan(row * columns + column, columns - column);
        var count = line.IndexOf(false) is >= 0 and var gap ? gap : line.Length;
        var end = row;
        do
        {
            cells.AsSpan(end * columns + column, count).Clear();
            end++;
        }
        while (end < rows && !cells.AsSpan(end * columns + column, count).Contains(false));
        var (x, y) = (column * CellSize, row * CellSize);
        return new Area(x, y, Math.Min(count * CellSize, width - x), Math.Min((end - row) * CellSize, height - y));
    }

    static int Cell(float pixel, int count) => Math.Clamp((int)(pixel / CellSize), 0, count - 1);
}
