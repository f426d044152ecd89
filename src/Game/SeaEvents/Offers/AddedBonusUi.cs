namespace Game.SeaEvents.Offers;

/// <summary>Widgets of the panel that offers a second video after a reward.</summary>
public sealed class AddedBonusUi : Component
{
    public SceneObject MoneyGroup = null!;
    public SceneObject SpeedGroup = null!;
    public Text DescText = null!;
    public Text AmountText = null!;
    public Button WatchButton = null!;
    public Button CloseButton = null!;
}
