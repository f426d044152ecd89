namespace Game.Data;

/// <summary>The key of a table row: a number or a text. An int and a uint of the same value are different keys.</summary>
public readonly record struct RowKey(TypeCode Kind, long Number, string Text)
{
    public static implicit operator RowKey(int id) => new(TypeCode.Int32, id, "");
    public static implicit operator RowKey(ushort id) => (int)id;
    public static implicit operator RowKey(uint id) => new(TypeCode.UInt32, id, "");
    public static implicit operator RowKey(string id) => new(TypeCode.String, 0, id);

    public bool IsEmpty => Number == 0 && Text == "";

    public override string ToString() => Kind == TypeCode.String ? Text : Number.ToString();
}
