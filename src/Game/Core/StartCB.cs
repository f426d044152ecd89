namespace Game.Core;

/// <summary>Runs a callback right before the first frame of its object. For example, it adds the fish to a newly created sea.</summary>
public sealed class StartCB : Component
{
    public Action? OnStart { get; set; }

    protected override void Started() => OnStart?.Invoke();
}
