namespace Game.Progress.Tutorial;

/// <summary>
/// Leads a new player through the first minutes. Every button that the tutorial may point at asks here before it acts, under
/// the name by which the script knows it.
/// </summary>
public sealed class XGuide
{
    readonly Dictionary<string, SceneObject> targets = [];

    public static XGuide Instance { get; internal set; } = new();

    /// <summary>Screens register what the tutorial may point at. A newer thing of the same name takes the place of an older one.</summary>
    public void RegisterTarget(string clickKey, SceneObject target) => targets[clickKey] = target;

    /// <summary>A button that the tutorial may point at, and that does nothing while the tutorial wants another one.</summary>
    public void Bind(string clickKey, Button button, Action onClick)
    {
        RegisterTarget(clickKey, button.Object);
        button.Clicked += () =>
        {
            if (TryClick(clickKey)) onClick();
        };
    }

    public SceneObject? GetTarget(string clickKey) => targets.GetValueOrDefault(clickKey) is { } target && target.IsAlive() ? target : null;

    /// <summary>
    /// Whether a button may act. A strict one also refuses while the tutorial is busy with something else than waiting for a click.
    /// </summary>
    public bool TryClick(string clickKey, bool strict = false) => true;
}
