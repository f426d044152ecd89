namespace Game.SeaEvents.Giant;

/// <summary>The radar that waits for the next giant.</summary>
public sealed class WinSuperBigUi : Component
{
    public Button Button = null!;

    /// <summary>The marker creeps from where it lies to the target.</summary>
    public SceneObject Target = null!;
    public SceneObject Marker = null!;
    public Image Icon = null!;

    public SceneObject Sweep = null!;
    public Text CountdownText = null!;
    public Text IdleText = null!;
    public SceneObject IdleGroup = null!;
    public SceneObject ScheduledGroup = null!;
    public SceneObject CountdownGroup = null!;
    public SceneObject DueGroup = null!;
    public SceneObject DueHint = null!;
}
