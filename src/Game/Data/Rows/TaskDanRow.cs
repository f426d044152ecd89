namespace Game.Data.Rows;

/// <summary>A task of one of the events of 2023. Three are drawn each day.</summary>
public sealed class TaskDanRow : StaticRow
{
    public int Id;
    [Bytes(64)] public string EventId = "";
    public int DailyFixed; // 1 = one of these is always among the three
    [Bytes(64)] public string Name = "";
    public int TypeId;
    [Bytes(32)] public string Params = "";
    public byte ShowProgress;
    [Bytes(32)] public string Reward = "";
    [Unreached, Bytes(128)] public string Desc = "";
    [Unreached, Bytes(256)] public string Detail = "";
}
