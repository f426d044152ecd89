namespace Engine;

/// <summary>
/// The colours in which people are dressed. A mesh says which corner belongs to which piece of clothing
/// (<see cref="Vertex.Outfit"/>), a <see cref="MeshView"/> which row of this table it wears.
/// </summary>
public static class Outfits
{
    /// <summary>Hair, hat, skin, top, trousers.</summary>
    public const int Pieces = 5;

    static readonly List<Colour[]> rows = [];

    internal static IReadOnlyList<Colour[]> Rows => rows;

    /// <summary>The row with exactly these colours; equal outfits share one.</summary>
    public static int Row(params Colour[] pieces)
    {
        if (pieces.Length != Pieces) throw new ArgumentException($"An outfit has {Pieces} colours, not {pieces.Length}.", nameof(pieces));
        var known = rows.FindIndex(row => row.SequenceEqual(pieces));
        if (known >= 0) return known;
        rows.Add(pieces);
        return rows.Count - 1;
    }
}
