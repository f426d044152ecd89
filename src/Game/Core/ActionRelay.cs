namespace Game.Core;

/// <summary>A board of actions that one part of the program fills and another one runs.</summary>
[Unreached]
public sealed class ActionRelay
{
    readonly Lock guard = new();
    List<Action> queued = [];

    public Action?[] Slots { get; } = new Action?[12];

    public void Run(int slot) => Slots[slot]?.Invoke();

    /// <summary>From any thread.</summary>
    public void Enqueue(Action action)
    {
        lock (guard) queued.Add(action);
    }

    /// <summary>Runs what was queued before the call, in order.</summary>
    public void RunQueued()
    {
        List<Action> running;
        lock (guard) (running, queued) = (queued, []);
        foreach (var action in running) action();
    }
}
