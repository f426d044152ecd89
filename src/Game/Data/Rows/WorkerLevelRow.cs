namespace Game.Data.Rows;

/// <summary>The price of training an employee of a profession to a level.</summary>
public sealed class WorkerLevelRow : StaticRow
{
    [Bytes(32)] public string Id = ""; // type_level
    [Bytes(32)] public string Type = "";
    public int Level;
    public long Cost;
}
