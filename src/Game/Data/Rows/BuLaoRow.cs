namespace Game.Data.Rows;

/// <summary>A net trip, on which the player casts a net by hand. Each trip can be made once.</summary>
public sealed class BuLaoRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public int FishId; // the rare fish that the trip brings, 0 = none
    public int DifficultyId; // how hard it is to haul in the net: id of a BuLaoHardRow
    public int CatchWeight; // common fish, in 斤 (half kilograms)
}
