namespace Game.Platform;

/// <summary>The parts of the panel that asks for a rating.</summary>
public sealed class AppRatingUi : Component
{
    public Text MoneyText = null!;
    public Button CloseButton = null!;
    public Button RateButton = null!;
}
