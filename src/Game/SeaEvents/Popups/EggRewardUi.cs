namespace Game.SeaEvents.Popups;

/// <summary>The parts of the panel that shows a reward of a festival: money, or a new look.</summary>
public sealed class EggRewardUi : Component
{
    public SceneObject MoneyGroup = null!;
    public Text AmountText = null!;
    public SceneObject SkinGroup = null!;
    public Text DescText = null!;
    public Button ConfirmButton = null!;
}
