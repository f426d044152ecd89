namespace Engine;

/// <summary>
/// A table with the colours of people's clothes. Each row is an outfit, chosen by <see cref="MeshView.Outfit"/>. Each column is a piece of
/// clothing, chosen by <see cref="Vertex.Outfit"/>.
/// </summary>
public static class Outfits
{
    /// <summary>Colours in a row: hair, hat, skin, top, trousers.</summary>
    public const int Pieces = 5;

    static readonly List<Colour[]> rows = [];

    internal static IReadOnlyList<Colour[]> Rows => rows;

    /// <summary>Returns the index of the row with exactly these colours. It is added if there is none.</summary>
    public static int Row(params Colour[] pieces)
    {
        if (pieces.Length != Pieces) throw new ArgumentException($"An outfit has {Pieces} colours, not {pieces.Length}.", nameof(pieces));
        var known = rows.FindIndex(row => row.SequenceEqual(pieces));
        if (known >= 0) return known;
        rows.Add(pieces);
        return rows.Count - 1;
    }
}
