namespace Game.Progress.Tasks;

/// <summary>The state of a task. The numbers are stored in saved games.</summary>
public enum TaskState
{
    None = -1, // there is no task
    NotStarted = 0,
    InProgress = 1,
    Done = 2, // the reward can be claimed
    Claimed = 3,
}
