namespace Game.SeaEvents.Giant;

/// <summary>The radar that waits for the next giant.</summary>
public sealed class WinSuperBigUi : Component
{
    public Button Button = null!;
    public SceneObject Target = null!;
    public SceneObject Marker = null!;
    public SceneObject Pointer = null!;
    public SceneObject Sweep = null!;
    public Image Icon = null!;
    public Text CountdownText = null!;
    public SceneObject IdleGroup = null!;
    public SceneObject ScheduledGroup = null!;
    public SceneObject CountdownGroup = null!;
    public SceneObject DueGroup = null!;
    public SceneObject DueHint = null!;
}
