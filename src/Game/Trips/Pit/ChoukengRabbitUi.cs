namespace Game.Trips.Pit;

/// <summary>Widgets of the panel with a red envelope, a gift of money for the year of the rabbit.</summary>
public sealed class ChoukengRabbitUi : Component
{
    public Text AmountText = null!;
    public Text MessageText = null!;
    public Button ClaimButton = null!;
}
