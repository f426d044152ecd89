namespace Game.Data.Rows;

/// <summary>The kind of an event's task.</summary>
public sealed class TaskTypeRow : StaticRow
{
    public int Id;
    [Bytes(64)] public string Type = "";
    public int CountMode;
    public int TargetIndex;
}
