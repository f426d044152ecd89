namespace Game.Data;

/// <summary>
/// A row of a design table. Its public fields are the columns of the table file, in the same order; the first one is the key. All code
/// shares the same rows, so they must not change after loading.
/// </summary>
public abstract class StaticRow
{
    public RowKey Key => RowColumn.Of(GetType())[0].Get(this) switch
    {
        int id => (RowKey)id,
        uint id => (RowKey)id,
        string id => (RowKey)id,
        var other => throw new NotSupportedException($"{other} cannot be the key of a {GetType().Name}."),
    };

    /// <summary>Reads all columns, starting at the reader's position, and returns the key.</summary>
    public RowKey Read(ByteReader reader)
    {
        foreach (var column in RowColumn.Of(GetType())) column.Read(this, reader);
        return Key;
    }

    public void Write(ByteReader writer)
    {
        foreach (var column in RowColumn.Of(GetType())) column.Write(this, writer);
    }
}
