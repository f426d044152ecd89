namespace Game.Core;

/// <summary>Lets whoever copies a template finish the copy once it stands, right before its first frame.</summary>
public sealed class StartCB : Component
{
    public Action? OnStart { get; set; }

    protected override void Started() => OnStart?.Invoke();
}
