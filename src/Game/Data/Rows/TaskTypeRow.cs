namespace Game.Data.Rows;

/// <summary>A type of festival task. The columns have the same meaning as in <see cref="TaskRow"/>.</summary>
public sealed class TaskTypeRow : StaticRow
{
    public int Id;
    [Bytes(64)] public string Type = "";
    public int CountMode;
    public int TargetIndex;
}
