namespace Game.Data.Rows;

/// <summary>A pond that the player drains on a trip, and the phone chat in which its owner asks for help.</summary>
public sealed class ChouKengRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    public long TripCost;
    public int LuckyWeight; // weight of a lucky catch, in 斤 (half kilograms)
    [Bytes(256)] public string LuckyFishIds = "";
    public int NormalWeight; // weight of any other catch
    [Bytes(256)] public string NormalFishIds = "";
    public int LuckyChance; // probability of a lucky catch in percent, to which the bonuses below are added
    public long BaitCost;
    public int BaitBonus; // if the player buys bait
    public int AdvancedItemBonus; // if the player uses better bait, which requires watching a video
    public int NowBonus; // if the player drains the pond immediately
    public int DuskBonus; // if the player waits for dusk
    public int NightBonus; // if the player waits for the night
    [Bytes(32)] public string ContactName = ""; // the pond's owner
    [Bytes(128)] public string Preview = ""; // text in the list of chats
    [Bytes(1024)] public string Dialogue = ""; // lines of the chat, separated by ","; those of the player contain "我："
}
