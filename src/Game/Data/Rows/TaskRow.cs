namespace Game.Data.Rows;

/// <summary>A task of the main chain.</summary>
public sealed class TaskRow : StaticRow
{
    public int Id;
    public int NextId;
    public byte SkipOnLoad;
    [Bytes(64)] public string Name = "";
    [Bytes(64)] public string Type = "";
    [Bytes(32)] public string Params = "";
    public int TargetIndex; // where the target stands in the parameters
    public int CountMode; // 1 = events are counted, 0 = the state of the village decides
    public byte ShowProgress;
    [Bytes(32)] public string Reward = "";
    [Bytes(128)] public string Desc = "";
    [Unreached, Bytes(256)] public string Detail = "";
}
