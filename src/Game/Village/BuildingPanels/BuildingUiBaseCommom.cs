namespace Game.Village.BuildingPanels;

/// <summary>Widgets of a building's panel, apart from the money counter.</summary>
public sealed class BuildingUiBaseCommom : Component
{
    public Button CloseButton = null!;

    // The current state of the building, with one row per attribute.
    public Image StageImage = null!;
    public Text StageNameText = null!;
    public Text LevelText = null!;
    public SceneObject PropRowParent = null!;

    // The next upgrade. For a new level, one row per attribute shows the gain.
    public SceneObject MaxLevelGroup = null!;
    public SceneObject UpgradeGroup = null!;
    public Text NextLevelText = null!;
    public Text StageChangeText = null!;
    public SceneObject LevelRowParent = null!;
    public Button UpgradeButton = null!;
    public Text UpgradeButtonText = null!;
    public Text CostText = null!;

    /// <summary>Shown while the player can buy the upgrade.</summary>
    public SceneObject UpgradeArrow = null!;

    public SceneObject TechRowParent = null!;

    // Only in the panels of buildings with employees: the fish pond and the transport team.
    public SceneObject? EmployeeSlotParent;
    public ScrollView? EmployeeScroll;

    // Only in the panel of the fish market: the list of fish.
    public Text? MarketCountText;
    public SceneObject? MarketItemParent;
    public SceneObject? MarketGroup;
    public ScrollView? MarketScroll;

    // Effects that play once each time they are activated: UpgradeBurst for every upgrade, EffectObject only for a new stage.
    public SceneObject UpgradeBurst = null!;
    public SceneObject EffectObject = null!;
}
