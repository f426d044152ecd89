namespace Game.Data.Rows;

/// <summary>The title of a technology at one stage of its building.</summary>
public sealed class TechStageRow : StaticRow
{
    [Bytes(64)] public string Id = ""; // technology_stage
    [Bytes(32)] public string TechId = "";
    public int Stage;
    [Bytes(32)] public string Title = "";
}
