namespace Game.Data.Rows;

/// <summary>A story that a villager or a sea animal tells. The player chooses one of two answers.</summary>
public sealed class EventRow : StaticRow
{
    public int Id;
    public long UnlockExp;
    [Bytes(64)] public string Name = "";
    public int Spot; // 0 to 4 = a place in the village, 5 = at sea
    [Bytes(64)] public string Role = ""; // who tells the story; selects the model
    [Bytes(256)] public string Description = "";
    [Bytes(128)] public string FirstChoiceLabel = "";
    [Bytes(256)] public string FirstChoiceResult = ""; // "&" stands for FirstChoiceMoney
    public long FirstChoiceMoney;
    [Bytes(128)] public string SecondChoiceLabel = "";
    [Bytes(256)] public string SecondChoiceResult = "";
    public long SecondChoiceMoney;
}
