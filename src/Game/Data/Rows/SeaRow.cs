namespace Game.Data.Rows;

/// <summary>A part of the sea. While it is the newest open part, all common fish sell at the price of its last species.</summary>
public sealed class SeaRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    [Bytes(64)] public string FishIds = "";
    [Bytes(128)] public string Flags = ""; // features that are unlocked together with this sea, see FlagStore
    [Bytes(16)] public string SpareText = "";
}
