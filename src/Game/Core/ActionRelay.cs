namespace Game.Core;

/// <summary>Runs actions that other code provides, either in numbered slots or in a queue that any thread may fill.</summary>
[Unreached]
public sealed class ActionRelay
{
    readonly Lock queueLock = new();
    List<Action> queue = [];

    public Action?[] Slots { get; } = new Action?[12];

    public void Run(int slot) => Slots[slot]?.Invoke();

    /// <summary>Adds an action for the next <see cref="RunQueued"/>. May be called from any thread.</summary>
    public void Enqueue(Action action)
    {
        lock (queueLock) queue.Add(action);
    }

    /// <summary>Runs the queued actions in order. Actions that they enqueue wait for the next call.</summary>
    public void RunQueued()
    {
        List<Action> actions;
        lock (queueLock)
        {
            actions = queue;
            queue = [];
        }
        foreach (var action in actions) action();
    }
}
