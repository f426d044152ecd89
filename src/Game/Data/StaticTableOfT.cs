namespace Game.Data;

/// <summary>A design table: rows by key. Numbered rows come in falling order, named ones as they stand in the file.</summary>
public sealed class StaticTable<T>(string name) : StaticTable(name, typeof(T)) where T : StaticRow, new()
{
    public OrderedDictionary<RowKey, T> Rows { get; } = [];

    public override int Count => Rows.Count;
    public override IEnumerable<StaticRow> AllRows => Rows.Values;
    public IReadOnlyList<RowKey> Keys => Rows.Keys;

    public T? Get(RowKey key) => Rows.GetValueOrDefault(key);

    public override void Clear() => Rows.Clear();

    public override void Load(byte[] bytes)
    {
        Clear();
        var reader = new ByteReader(bytes);
        var rows = new List<T>();
        for (var left = reader.ReadUInt32(); left > 0; left--)
        {
            var row = new T();
            if (!row.Read(reader).IsEmpty) rows.Add(row);
        }
        reader.Release();
        foreach (var row in rows.OrderByDescending(row => row.Key.Number))
            if (!Rows.TryAdd(row.Key, row)) Log.Error($"表格有重复ID，表格： {typeof(T).Name}ID: {row.Key}");
    }
}
