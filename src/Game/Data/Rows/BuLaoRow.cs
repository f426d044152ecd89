namespace Game.Data.Rows;

/// <summary>A trip with the net: each is made once and brings one rare fish.</summary>
public sealed class BuLaoRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId; // 0 = none
    public int DifficultyId;
    public int CatchWeight;
}
