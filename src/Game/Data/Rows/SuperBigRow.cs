namespace Game.Data.Rows;

/// <summary>A giant that the whole fleet hauls in.</summary>
public sealed class SuperBigRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId;
    public int ArrivalSeconds;
    public long RequiredCatch;
    [Bytes(256)] public string Milestones = ""; // catch at which it drops something …
    [Bytes(256)] public string MilestoneRewards = ""; // … and what
}
