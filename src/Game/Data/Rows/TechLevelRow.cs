namespace Game.Data.Rows;

/// <summary>One purchase of a technology. A new stage starts again at level 0.</summary>
public sealed class TechLevelRow : StaticRow
{
    [Bytes(64)] public string Id = ""; // building_stage_technology_level
    [Bytes(32)] public string BuildingId = "";
    public int Stage;
    [Bytes(32)] public string TechId = "";
    public int Level;
    public int RequiredLevel; // the building's level within its stage
    public float Value; // the bonus of all purchases so far
    public long Cost; // below 0 = not for sale
}
