using System.Numerics;

namespace Engine;

/// <summary>
/// A long list from top to bottom in a <see cref="ScrollView"/> of the same object. It keeps only as many cells as can
/// be seen at once, and fills each one anew when it comes into view.
/// </summary>
public sealed class RecyclingList : Layout
{
    readonly List<Cell> cells = [];
    ScrollView? scroll;

    /// <summary>Makes an empty cell below the given object.</summary>
    public Func<SceneObject, SceneObject>? MakeCell { get; set; }

    /// <summary>Writes the entry of that number into a cell.</summary>
    public Action<SceneObject, int>? FillCell { get; set; }

    public Vector2 CellSize { get; set; } = new(100, 100);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;
    public int Count { get; private set; }

    /// <summary>The cells that exist, the one with entry 0 first when the list is at its top.</summary>
    public IEnumerable<SceneObject> Cells => cells.Select(cell => cell.Object);

    /// <summary>Shows that many entries, from the top. Cells made before are filled again.</summary>
    public void Refill(int count)
    {
        Count = count;
        var lines = (count + Columns - 1) / Columns;
        Content.Size = new Vector2(Rect.Width, Math.Max(0, lines * Pace.Y - Gap.Y));
        foreach (var cell in cells) cell.Entry = -1;
        Scroll.Position = 1;
        Apply();
    }

    public override void Apply()
    {
        if (MakeCell == null) return;
        MakeMissingCells();
        var first = FirstVisibleLine * Columns;
        for (var entry = first; entry < first + cells.Count; entry++) Show(entry, cells[entry % cells.Count]);
    }

    ScrollView Scroll => scroll ??= Object.Get<ScrollView>() ?? throw new InvalidOperationException($"{Object} needs a ScrollView for its list.");
    Rect Content => Scroll.Content;
    Vector2 Pace => CellSize + Gap;

    int FirstVisibleLine
    {
        get
        {
            var hidden = Content.Object.LocalPosition.Y + Content.Max.Y - Rect.Max.Y;
            return Math.Max(0, (int)(hidden / Pace.Y));
        }
    }

    /// <summary>One line more than fits, since the first and the last one can both be cut off.</summary>
    void MakeMissingCells()
    {
        var needed = Math.Min(Count, ((int)MathF.Ceiling(Rect.Height / Pace.Y) + 1) * Columns);
        if (cells.Count >= needed) return;
        while (cells.Count < needed) cells.Add(new Cell(MakeCell!(Content.Object)));
        foreach (var cell in cells) cell.Entry = -1;
    }

    void Show(int entry, Cell cell)
    {
        cell.Object.SetActive(entry < Count);
        if (entry >= Count || cell.Entry == entry) return;
        cell.Entry = entry;
        var rowWidth = Columns * Pace.X - Gap.X;
        var x = Content.Center.X - rowWidth / 2 + entry % Columns * Pace.X + CellSize.X / 2;
        var y = Content.Max.Y - entry / Columns * Pace.Y - CellSize.Y / 2;
        cell.Object.LocalPosition = new Vector3(x, y, 0);
        FillCell?.Invoke(cell.Object, entry);
    }

    sealed class Cell(SceneObject thing)
    {
        public SceneObject Object => thing;
        public int Entry { get; set; } = -1;
    }
}
