using System.Numerics;

namespace Engine;

/// <summary>
/// A long vertical list in the <see cref="ScrollView"/> of the same object. It creates only as many cells as can be visible at once, and
/// fills them with other entries when the list is scrolled.
/// </summary>
public sealed class RecyclingList : Layout
{
    const int NoEntry = -1;

    readonly List<Cell> cells = [];
    ScrollView? scroll;

    /// <summary>Creates an empty cell as a child of the given object.</summary>
    public Func<SceneObject, SceneObject>? MakeCell { get; set; }

    /// <summary>Fills a cell with the entry of this index.</summary>
    public Action<SceneObject, int>? FillCell { get; set; }

    public Vector2 CellSize { get; set; } = new(100, 100);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;

    /// <summary>Number of entries.</summary>
    public int Count { get; private set; }

    /// <summary>All cells. While the list is at its top, they are in the order of their entries.</summary>
    public IEnumerable<SceneObject> Cells => cells.Select(cell => cell.Object);

    /// <summary>Sets the number of entries, scrolls to the top and fills all cells again.</summary>
    public void Refill(int count)
    {
        Count = count;
        var rows = (count + Columns - 1) / Columns; // rounded up
        Content.Size = new Vector2(Rect.Width, Math.Max(0, rows * CellDistance.Y - Gap.Y));
        foreach (var cell in cells) cell.Entry = NoEntry;
        Scroll.Position = 1;
        Apply();
    }

    public override void Apply()
    {
        if (MakeCell == null) return;
        MakeMissingCells();
        var first = FirstVisibleRow * Columns;
        // an entry keeps its cell while the list scrolls
        for (var entry = first; entry < first + cells.Count; entry++) Show(entry, cells[entry % cells.Count]);
    }

    ScrollView Scroll =>
        scroll ??= Object.Get<ScrollView>() ?? throw new InvalidOperationException($"{Object} needs a ScrollView for its list.");

    Rect Content => Scroll.Content;

    /// <summary>Distance between the centres of neighbouring cells.</summary>
    Vector2 CellDistance => CellSize + Gap;

    int FirstVisibleRow
    {
        get
        {
            var heightAboveWindow = Content.Object.LocalPosition.Y + Content.Max.Y - Rect.Max.Y;
            return Math.Max(0, (int)(heightAboveWindow / CellDistance.Y));
        }
    }

    /// <summary>Creates cells for one more row than fits, because the first and the last visible row can both be cut off.</summary>
    void MakeMissingCells()
    {
        var rows = (int)MathF.Ceiling(Rect.Height / CellDistance.Y) + 1;
        var needed = Math.Min(Count, rows * Columns);
        if (cells.Count >= needed) return;
        while (cells.Count < needed) cells.Add(new Cell(MakeCell!(Content.Object)));
        foreach (var cell in cells) cell.Entry = NoEntry; // which cell shows an entry depends on the number of cells
    }

    /// <summary>Makes a cell show an entry at its place in the list, or hides the cell if there is no such entry.</summary>
    void Show(int entry, Cell cell)
    {
        cell.Object.SetActive(entry < Count);
        if (entry >= Count || cell.Entry == entry) return;
        cell.Entry = entry;
        var (row, column) = (entry / Columns, entry % Columns);
        var rowWidth = Columns * CellDistance.X - Gap.X;
        var x = Content.Center.X - rowWidth / 2 + column * CellDistance.X + CellSize.X / 2;
        var y = Content.Max.Y - row * CellDistance.Y - CellSize.Y / 2;
        cell.Object.LocalPosition = new Vector3(x, y, 0);
        FillCell?.Invoke(cell.Object, entry);
    }

    sealed class Cell(SceneObject thing)
    {
        public SceneObject Object => thing;

        /// <summary>Index of the entry that the cell shows, or <see cref="NoEntry"/>.</summary>
        public int Entry { get; set; } = NoEntry;
    }
}
