namespace Game.Data.Rows;

/// <summary>A find that drifts by once.</summary>
public sealed class BuLaoLaJiRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId;
}
