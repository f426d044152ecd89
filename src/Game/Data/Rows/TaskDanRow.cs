namespace Game.Data.Rows;

/// <summary>A task of a festival. Every day, three of the festival's tasks are drawn.</summary>
public sealed class TaskDanRow : StaticRow
{
    public int Id;
    [Bytes(64)] public string EventId = "";
    public int DailyFixed; // 1 = a fixed task; one of the fixed tasks is always among the three
    [Bytes(64)] public string Name = "";
    public int TypeId; // id of a TaskTypeRow
    [Bytes(32)] public string Params = ""; // parameters of the type, separated by ","
    public byte ShowProgress;
    [Bytes(32)] public string Reward = ""; // such as "money,0,5000,0", see TaskRewardEntry
    [Unreached, Bytes(128)] public string Desc = "";
    [Unreached, Bytes(256)] public string Detail = "";
}
