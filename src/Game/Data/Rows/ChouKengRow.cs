namespace Game.Data.Rows;

/// <summary>A pond to be drained, and the chat in which its owner asks for it.</summary>
public sealed class ChouKengRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public long TripCost;
    public int LuckyWeight; // the better of two catches …
    [Bytes(256)] public string LuckyFishIds = "";
    public int NormalWeight; // … and the other
    [Bytes(256)] public string NormalFishIds = "";
    public int LuckyChance; // in percent. The bonuses are added to it.
    public long BaitCost;
    public int BaitBonus;
    public int AdvancedItemBonus;
    public int NowBonus;
    public int DuskBonus;
    public int NightBonus;
    [Bytes(32)] public string ContactName = "";
    [Bytes(128)] public string Preview = "";
    [Bytes(1024)] public string Dialogue = ""; // lines joined by ",". The player's own hold "我：".
}
