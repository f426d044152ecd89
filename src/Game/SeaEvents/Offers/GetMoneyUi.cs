namespace Game.SeaEvents.Offers;

/// <summary>Widgets of the panel that offers the money missing for a purchase.</summary>
public sealed class GetMoneyUi : Component
{
    public Text PurposeText = null!;
    public Text AmountText = null!;
    public Text OfferCountText = null!;
    public Button WatchButton = null!;
    public Button CloseButton = null!;
}
