namespace Game.Data.Rows;

/// <summary>A find: an item that drifts by at sea. Each find comes once.</summary>
public sealed class BuLaoLaJiRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId; // the item, see FishRow
}
