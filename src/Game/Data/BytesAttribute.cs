namespace Game.Data;

/// <summary>Size of a text column in the table file, in bytes of UTF-8. A Chinese character takes three.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BytesAttribute(int width) : Attribute
{
    public int Width => width;
}
