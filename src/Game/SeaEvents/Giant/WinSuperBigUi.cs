namespace Game.SeaEvents.Giant;

/// <summary>
/// Widgets of the radar that shows when the next giant, a huge sea creature, will arrive. The radar appears on the village's HUD and in the
/// panel about giants.
/// </summary>
public sealed class WinSuperBigUi : Component
{
    public Button Button = null!;

    // The Marker, a picture of the giant, moves to the Target as the giant approaches.
    public SceneObject Target = null!;
    public SceneObject Marker = null!;
    public Image Icon = null!;

    public SceneObject Sweep = null!;
    public Text CountdownText = null!;
    public Text IdleText = null!;
    public SceneObject IdleGroup = null!; // shown while no giant is on its way
    public SceneObject ScheduledGroup = null!; // shown while a giant is on its way and after it has arrived
    public SceneObject CountdownGroup = null!; // shown while a giant is on its way
    public SceneObject DueGroup = null!; // shown once a giant has arrived
    public SceneObject DueHint = null!; // a speech bubble that announces the arrival, only on the HUD
}
