namespace Game.Data;

/// <summary>The table of one type of row.</summary>
public sealed class StaticTable<T>(string name) : StaticTable(name, typeof(T)) where T : StaticRow, new()
{
    protected override StaticRow NewRow() => new T();

    public T? Get(RowKey key) => Rows.TryGetValue(key, out var row) ? (T)row : null;
}
