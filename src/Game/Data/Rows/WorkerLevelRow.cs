namespace Game.Data.Rows;

/// <summary>The price of a level of a profession.</summary>
public sealed class WorkerLevelRow : StaticRow
{
    [Bytes(32)] public string Id = ""; // type_level
    [Bytes(32)] public string Type = "";
    public int Level;
    public long Cost;
}
