namespace Game.SeaEvents.Trader;

/// <summary>The trader's offer, and the deal once it is made.</summary>
public sealed class SecretTraderUi : Component
{
    public SceneObject OfferGroup = null!;
    public Text OfferText = null!;
    public Text OfferCountdownText = null!;
    public Button SellButton = null!;
    public Button TripleButton = null!;
    public Button OfferCloseButton = null!;

    public SceneObject DealGroup = null!;
    public Text DealText = null!;
    public Text DealCountdownText = null!;
    public Text PayoutText = null!;
    public Image TimeFill = null!;
    public Button ExtendButton = null!;
    public Button DealCloseButton = null!;
}
