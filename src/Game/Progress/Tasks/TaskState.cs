namespace Game.Progress.Tasks;

/// <summary>The state of a task. Saved games contain these numbers.</summary>
public enum TaskState
{
    None = -1, // there is no task
    NotStarted = 0,
    InProgress = 1,
    Done = 2, // the reward can be claimed
    Claimed = 3,
}
