namespace Game.Data;

/// <summary>One column of every kind that a table can have. No table of the game uses it.</summary>
[Unreached]
public sealed class SampleRow : StaticRow
{
    public uint Id;
    public byte ByteValue;
    public short ShortValue;
    public ushort UShortValue;
    public int IntValue;
    public uint UIntValue;
    public float FloatValue;
    [Bytes(64)] public string ShortText = "";
    [Bytes(128)] public string LongText = "";
}
