namespace Game.Village.BuildingPanels;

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

    /// <summary>Calls for an upgrade that can be had now.</summary>
    public SceneObject UpgradeArrow = null!;

    public SceneObject TechRowParent = null!;

    // Only where people work.
    public SceneObject? EmployeeSlotParent;
    public ScrollView? EmployeeScroll;

    // Only at the market.
    public Text? MarketCountText;
    public SceneObject? MarketItemParent;
    public SceneObject? MarketGroup;
    public ScrollView? MarketScroll;

    // Each plays once whenever it is shown: for a new level, and also for a new stage.
    public SceneObject UpgradeBurst = null!;
    public SceneObject EffectObject = null!;
}
