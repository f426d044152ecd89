using System.Collections.Concurrent;
using System.Reflection;

namespace Game.Data;

/// <summary>One column of a table: a public field of its row type.</summary>
public sealed class RowColumn
{
    static readonly ConcurrentDictionary<Type, RowColumn[]> columnsByRowType = [];

    readonly FieldInfo member;

    RowColumn(FieldInfo member)
    {
        this.member = member;
        Kind = Type.GetTypeCode(member.FieldType);
        Width = Kind switch
        {
            TypeCode.Byte => 1,
            TypeCode.Int16 or TypeCode.UInt16 => 2,
            TypeCode.Int32 or TypeCode.UInt32 or TypeCode.Single => 4,
            TypeCode.Int64 => 8,
            TypeCode.String when member.GetCustomAttribute<BytesAttribute>() is { } bytes => bytes.Width,
            _ => throw new NotSupportedException($"{member.DeclaringType!.Name}.{member.Name} cannot be a column."),
        };
    }

    public string Name => member.Name;
    public TypeCode Kind { get; }

    /// <summary>Size of a value in the table file, in bytes.</summary>
    public int Width { get; }

    /// <summary>Returns the columns of a row type in the order of the file: the order of the fields, inherited ones first.</summary>
    public static RowColumn[] Of(Type rowType) =>
        columnsByRowType.GetOrAdd(rowType, type => [.. PublicFields.Of(type).Select(member => new RowColumn(member))]);

    public object Get(StaticRow row) => member.GetValue(row)!;
    public void Set(StaticRow row, object value) => member.SetValue(row, value);

    public void Read(StaticRow row, ByteReader reader) => Set(row, Kind switch
    {
        TypeCode.Byte => (object)reader.ReadByte(),
        TypeCode.Int16 => reader.ReadInt16(),
        TypeCode.UInt16 => reader.ReadUInt16(),
        TypeCode.Int32 => reader.ReadInt32(),
        TypeCode.UInt32 => reader.ReadUInt32(),
        TypeCode.Int64 => reader.ReadInt64(),
        TypeCode.Single => reader.ReadFloat(),
        _ => reader.ReadString(Width),
    });

    public void Write(StaticRow row, ByteReader writer)
    {
        switch (Get(row))
        {
            case byte value: writer.WriteByte(value); break;
            case short value: writer.WriteInt16(value); break;
            case ushort value: writer.WriteUInt16(value); break;
            case int value: writer.WriteUInt32((uint)value); break;
            case uint value: writer.WriteUInt32(value); break;
            case long value:
                writer.WriteUInt32((uint)value); // the low half first
                writer.WriteUInt32((uint)(value >> 32));
                break;
            case float value: writer.WriteFloat(value); break;
            case string value: writer.WriteString(value, Width); break;
        }
    }
}
