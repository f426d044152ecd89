namespace Game.Data.Rows;

/// <summary>One purchase of a technology for a building. The purchases start over at each stage of the building.</summary>
public sealed class TechLevelRow : StaticRow
{
    [Bytes(64)] public string Id = ""; // building_stage_technology_level
    [Bytes(32)] public string BuildingId = "";
    public int Stage;
    [Bytes(32)] public string TechId = "";
    public int Level; // number of the purchase; 0 = the bonus that the stage starts with
    public int RequiredLevel; // the level that the building must have reached within its stage
    public float Value; // total bonus after this purchase
    public long Cost; // below 0 = not for sale
}
