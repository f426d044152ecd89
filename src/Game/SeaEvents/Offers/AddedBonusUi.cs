namespace Game.SeaEvents.Offers;

/// <summary>One more video for more of the same.</summary>
public sealed class AddedBonusUi : Component
{
    public SceneObject MoneyGroup = null!;
    public SceneObject SpeedGroup = null!;
    public Text DescText = null!;
    public Text AmountText = null!;
    public Button WatchButton = null!;
    public Button CloseButton = null!;
}
