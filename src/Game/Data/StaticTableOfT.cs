namespace Game.Data;

/// <summary>A design table with rows of type T.</summary>
public sealed class StaticTable<T>(string name) : StaticTable(name, typeof(T)) where T : StaticRow, new()
{
    protected override StaticRow NewRow() => new T();

    public T? Get(RowKey key) => Rows.TryGetValue(key, out var row) ? (T)row : null;
}
