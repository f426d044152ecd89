namespace Game.Trips.Phone;

/// <summary>A line of a conversation, from either side.</summary>
public sealed class MessageSendItemUi : Component
{
    public SceneObject IncomingBubble = null!;
    public SceneObject PlayerBubble = null!;
    public Text IncomingText = null!;
    public Text PlayerText = null!;
}
