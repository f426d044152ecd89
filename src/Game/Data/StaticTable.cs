namespace Game.Data;

/// <summary>A design table, whatever its rows are.</summary>
public abstract class StaticTable(string name, Type rowType)
{
    /// <summary>The table's name among the resources, exact to the letter.</summary>
    public string Name => name;
    public Type RowType => rowType;

    /// <summary>Replaces the rows by those of a table file: their number, then the records back to back.</summary>
    public abstract void Load(byte[] bytes);
    public abstract void Clear();
    public abstract int Count { get; }
    public abstract IEnumerable<StaticRow> AllRows { get; }
}
