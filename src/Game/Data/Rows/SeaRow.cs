namespace Game.Data.Rows;

/// <summary>A part of the sea. Its last fish sets the price of everything sold until the next sea opens.</summary>
public sealed class SeaRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    [Bytes(64)] public string FishIds = "";
    [Bytes(128)] public string Flags = ""; // features that open together with it
    [Bytes(16)] public string SpareText = "";
}
