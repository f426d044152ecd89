namespace Game.Data.Rows;

/// <summary>A main task. The player gets these tasks one after another.</summary>
public sealed class TaskRow : StaticRow
{
    public int Id;
    public int NextId;
    public byte SkipOnLoad; // not 0 = skipped if it is the player's task when the game starts
    [Bytes(64)] public string Name = "";
    [Bytes(64)] public string Type = ""; // one of the task types in EventTaskDefs
    [Bytes(32)] public string Params = ""; // parameters of the type, separated by ","
    public int TargetIndex; // index in Params of the number to reach, if CountMode is 1
    public int CountMode; // 1 = counts what the player does, 0 = compares the state of the village with the goal
    public byte ShowProgress;
    [Bytes(32)] public string Reward = ""; // such as "money,0,5000,0", see TaskRewardEntry
    [Bytes(128)] public string Desc = "";
    [Unreached, Bytes(256)] public string Detail = "";
}
