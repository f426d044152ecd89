namespace Game.Ui.Main;

/// <summary>The parts that every building panel fills in the same way.</summary>
public sealed class BuildingUiBaseCommom : Component
{
    public Button CloseButton = null!;
    public Image StageImage = null!;
    public Text StageNameText = null!;
    public Text LevelText = null!;
    public SceneObject PropRowParent = null!;

    public SceneObject MaxLevelGroup = null!;
    public SceneObject UpgradeGroup = null!;
    public Text NextLevelText = null!;
    public Text StageChangeText = null!;
    public SceneObject LevelRowParent = null!;
    public Button UpgradeButton = null!;
    public Text UpgradeButtonText = null!;
    public Text CostText = null!;

    public SceneObject TechRowParent = null!;

    // Only where people work.
    public SceneObject? EmployeeSlotParent;
    public ScrollView? EmployeeScroll;

    // Only at the market.
    public Text? MarketCountText;
    public SceneObject? MarketItemParent;
    public SceneObject? MarketGroup;
    public ScrollView? MarketScroll;

    /// <summary>One for each building, in the order of their ids.</summary>
    public SceneObject[] BuildingTitles = [];
    public Animator UpgradeAnimator = null!;
    public SceneObject UpgradeBurst = null!;
    public SceneObject EffectObject = null!;
}
