namespace Game.Data;

/// <summary>
/// A row of a design table. Its public fields are the columns, in file order and without gaps; the first one is the key.
/// Rows are shared by everybody: after loading they are only read.
/// </summary>
public abstract class StaticRow
{
    public RowKey Key => RowColumn.Of(GetType())[0].Get(this) switch
    {
        int id => id,
        uint id => id,
        string id => (RowKey)id,
        var other => throw new NotSupportedException($"{other} cannot be the key of a {GetType().Name}."),
    };

    /// <summary>Takes exactly one record from the reader.</summary>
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
