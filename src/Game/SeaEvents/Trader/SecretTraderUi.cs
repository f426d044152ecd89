namespace Game.SeaEvents.Trader;

/// <summary>Widgets of the panel of the secret buyer, whose ship pays more for fish than the market.</summary>
public sealed class SecretTraderUi : Component
{
    // Shown until the player accepts the offer. TripleButton accepts it at a higher price, after a video.
    public SceneObject OfferGroup = null!;
    public Text OfferText = null!;
    public Text OfferCountdownText = null!;
    public Button SellButton = null!;
    public Button TripleButton = null!;
    public Button OfferCloseButton = null!;

    // Shown while the buyer's ship buys fish.
    public SceneObject DealGroup = null!;
    public Text DealText = null!;
    public Text DealCountdownText = null!;
    public Text PayoutText = null!;
    public Image TimeFill = null!;
    public Button ExtendButton = null!;
    public Button DealCloseButton = null!;
}
