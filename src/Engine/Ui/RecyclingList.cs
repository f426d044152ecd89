using System.Numerics;

namespace Engine;

/// <summary>
/// A long scrolling list that keeps only as many cells as can be seen, and fills each one anew when it comes into view.
/// </summary>
public sealed class RecyclingList : Widget
{
    /// <summary>Makes an empty cell below the given object.</summary>
    public Func<SceneObject, SceneObject>? MakeCell { get; set; }

    /// <summary>Writes entry number n into a cell.</summary>
    public Action<SceneObject, int>? FillCell { get; set; }

    public ScrollView Scroll { get; set; } = null!;
    public Vector2 CellSize { get; set; } = new(100, 100);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;
    public int Count { get; private set; }

    /// <summary>Shows this many entries, from the top.</summary>
    public void Refill(int count) => Count = count;
}
