namespace Game.SeaEvents.Offers;

/// <summary>The offer of the money that is short.</summary>
public sealed class GetMoneyUi : Component
{
    public Text PurposeText = null!;
    public Text AmountText = null!;
    public Text OfferCountText = null!;
    public Button WatchButton = null!;
    public Button CloseButton = null!;
}
