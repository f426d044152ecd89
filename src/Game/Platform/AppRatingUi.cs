namespace Game.Platform;

/// <summary>Widgets of the panel that asks the player to rate the game.</summary>
public sealed class AppRatingUi : Component
{
    public Text MoneyText = null!;
    public Button CloseButton = null!;
    public Button RateButton = null!;
}
