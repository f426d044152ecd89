namespace Game.Data;

/// <summary>The room that a text column has in the table file. A Chinese character takes three bytes.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BytesAttribute(int width) : Attribute
{
    public int Width => width;
}
