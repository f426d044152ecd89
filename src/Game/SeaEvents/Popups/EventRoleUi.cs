namespace Game.SeaEvents.Popups;

/// <summary>Widgets of the speech bubble above a character who has a story to tell.</summary>
public sealed class EventRoleUi : Component
{
    public SceneObject Anchor = null!;
    public Button BubbleButton = null!;
}
