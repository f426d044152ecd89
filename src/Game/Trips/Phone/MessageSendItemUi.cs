namespace Game.Trips.Phone;

/// <summary>Widgets of a line in a conversation. One of the two bubbles is shown, depending on who speaks.</summary>
public sealed class MessageSendItemUi : Component
{
    public SceneObject IncomingBubble = null!;
    public SceneObject PlayerBubble = null!;
    public Text IncomingText = null!;
    public Text PlayerText = null!;
}
