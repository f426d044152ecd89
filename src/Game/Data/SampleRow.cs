namespace Game.Data;

/// <summary>An example with many types of columns. No table of the game has such rows.</summary>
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
