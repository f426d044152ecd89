namespace Game.Data.Rows;

/// <summary>A giant: a huge sea creature that all boats feed with their catch.</summary>
public sealed class SuperBigRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId;
    public int ArrivalSeconds; // from the giant's announcement until the player can meet it
    public long RequiredCatch; // fish that the giant eats, in 斤 (half kilograms)
    [Bytes(256)] public string Milestones = ""; // amounts of eaten fish at which the giant drops an item, separated by ","
    [Bytes(256)] public string MilestoneRewards = ""; // FishRow ids of these items
}
