namespace Game.Trips.Pit;

/// <summary>A red envelope for the year of the rabbit.</summary>
public sealed class ChoukengRabbitUi : Component
{
    public Text AmountText = null!;
    public Text MessageText = null!;
    public Button ClaimButton = null!;
}
