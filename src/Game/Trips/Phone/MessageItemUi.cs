namespace Game.Trips.Phone;

/// <summary>A message in the list.</summary>
public sealed class MessageItemUi : Component
{
    public Image Portrait = null!;
    public Text SenderText = null!;
    public Text PreviewText = null!;
    public Button Button = null!;
}
