namespace Game.SeaEvents.Popups;

/// <summary>The bubble over somebody with a story.</summary>
public sealed class EventRoleUi : Component
{
    public SceneObject Anchor = null!;
    public Button BubbleButton = null!;
}
