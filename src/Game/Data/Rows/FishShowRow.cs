namespace Game.Data.Rows;

/// <summary>A display stand of the aquarium.</summary>
public sealed class FishShowRow : StaticRow
{
    [Bytes(32)] public string Id = ""; // showroom_slot
    public int ShowroomId;
    public int Slot;
    public long UnlockExp;
    public long Cost;
}
