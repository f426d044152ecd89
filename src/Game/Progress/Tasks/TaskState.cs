namespace Game.Progress.Tasks;

/// <summary>How far a task is. The numbers stand in saved games.</summary>
public enum TaskState
{
    None = -1, // there is no task
    NotStarted = 0,
    InProgress = 1,
    Done = 2, // the reward waits
    Claimed = 3,
}
