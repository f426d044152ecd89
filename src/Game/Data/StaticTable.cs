namespace Game.Data;

/// <summary>A design table: rows by key. Numeric keys are in descending order, text keys in the order of the file.</summary>
public abstract class StaticTable(string name, Type rowType)
{
    /// <summary>Name of the table's file without the suffix "Data". Case-sensitive.</summary>
    public string Name => name;
    public Type RowType => rowType;

    public OrderedDictionary<RowKey, StaticRow> Rows { get; } = [];
    public int Count => Rows.Count;
    public IReadOnlyList<RowKey> Keys => Rows.Keys;

    protected abstract StaticRow NewRow();

    public void Clear() => Rows.Clear();

    /// <summary>
    /// Replaces the rows with those of a table file, which contains the number of rows, followed by the rows. Skips rows with an empty key.
    /// If several rows have the same key, only the first one is used.
    /// </summary>
    public void Load(byte[] bytes)
    {
        Clear();
        var reader = new ByteReader(bytes);
        var rows = new List<StaticRow>();
        for (var rowsLeft = reader.ReadUInt32(); rowsLeft > 0; rowsLeft--)
        {
            var row = NewRow();
            var key = row.Read(reader);
            if (!key.IsEmpty) rows.Add(row);
        }
        reader.Release();
        foreach (var row in rows.OrderByDescending(row => row.Key.Number)) // text keys have the number 0, and keep their order
        {
            var isNew = Rows.TryAdd(row.Key, row);
            if (!isNew) Log.Error($"表格有重复ID，表格： {rowType.Name}ID: {row.Key}");
        }
    }
}
