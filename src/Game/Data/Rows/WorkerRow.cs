namespace Game.Data.Rows;

/// <summary>A profession.</summary>
public sealed class WorkerRow : StaticRow
{
    [Bytes(32)] public string Type = "";
    [Bytes(32)] public string BuildingId = "";
    [Unreached, Bytes(32)] public string Name = "";
    [Bytes(32)] public string AttrName1 = ""; // ids of TechRow, in the order of the values on the cards
    [Bytes(32)] public string AttrName2 = "";
    [Bytes(32)] public string AttrName3 = "";
    [Bytes(32)] public string AttrName4 = "";
    public long SpareInt64;
    public float SpareFloat;
    public int MaxLevel;
}
