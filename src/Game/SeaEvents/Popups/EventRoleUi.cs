namespace Game.SeaEvents.Popups;

/// <summary>The parts of the speech bubble over a character who has a story to tell.</summary>
public sealed class EventRoleUi : Component
{
    public SceneObject Anchor = null!;
    public Button BubbleButton = null!;
}
