namespace Game.Trips.Phone;

/// <summary>Widgets of one message in the list on the player's phone.</summary>
public sealed class MessageItemUi : Component
{
    public Image Portrait = null!;
    public Text SenderText = null!;
    public Text PreviewText = null!;
    public Button Button = null!;
}
