namespace Game.Ui.Main;

/// <summary>A technology that can be bought level by level.</summary>
public sealed class BuildingUi_Prop_LvUp_Item : Component
{
    public Image Icon = null!;
    public Text BoughtText = null!;
    public Text NameText = null!;

    /// <summary>The name once more, for the hand that points at the row.</summary>
    public string TechName = "";

    public Text UpgradedText = null!;
    public Text CurrentText = null!;
    public Text NextText = null!;
    public Button BuyButton = null!;
    public Text LockText = null!;
    public SceneObject CostGroup = null!;
    public Text CostText = null!;
    public SceneObject MaxMark = null!;
    public Animator EffectAnimator = null!;
    public SceneObject EffectObject = null!;
}
