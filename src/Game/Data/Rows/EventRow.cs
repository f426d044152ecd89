namespace Game.Data.Rows;

/// <summary>A villager's small story with two answers.</summary>
public sealed class EventRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    [Bytes(64)] public string Name = "";
    public int Spot; // 0 to 4 = a place in the village, 5 = at sea
    [Bytes(64)] public string Role = "";
    [Bytes(256)] public string Description = "";
    [Bytes(128)] public string FirstChoiceLabel = "";
    [Bytes(256)] public string FirstChoiceResult = ""; // "&" = the money
    public long FirstChoiceMoney;
    [Bytes(128)] public string SecondChoiceLabel = "";
    [Bytes(256)] public string SecondChoiceResult = "";
    public long SecondChoiceMoney;
}
