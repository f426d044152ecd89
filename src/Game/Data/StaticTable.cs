namespace Game.Data;

/// <summary>A design table: rows by key. Numbered rows come in falling order, named ones as they stand in the file.</summary>
public abstract class StaticTable(string name, Type rowType)
{
    /// <summary>The table's name among the resources, exact to the letter.</summary>
    public string Name => name;
    public Type RowType => rowType;

    public OrderedDictionary<RowKey, StaticRow> Rows { get; } = [];
    public int Count => Rows.Count;
    public IReadOnlyList<RowKey> Keys => Rows.Keys;

    protected abstract StaticRow NewRow();

    public void Clear() => Rows.Clear();

    /// <summary>Replaces the rows by those of a table file: their number, then the records back to back.</summary>
    public void Load(byte[] bytes)
    {
        Clear();
        var reader = new ByteReader(bytes);
        var rows = new List<StaticRow>();
        for (var left = reader.ReadUInt32(); left > 0; left--)
        {
            var row = NewRow();
            if (!row.Read(reader).IsEmpty) rows.Add(row);
        }
        reader.Release();
        foreach (var row in rows.OrderByDescending(row => row.Key.Number))
            if (!Rows.TryAdd(row.Key, row)) Log.Error($"表格有重复ID，表格： {rowType.Name}ID: {row.Key}");
    }
}
