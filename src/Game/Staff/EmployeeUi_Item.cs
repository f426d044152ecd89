namespace Game.Staff;

/// <summary>The parts of an employee's row in the handbook.</summary>
public sealed class EmployeeUi_Item : Component
{
    public Image Portrait = null!;
    public Image QualityFrame = null!;
    public Image QualityBadge = null!;
    public Image StateImage = null!;

    // The sprites of QualityFrame and QualityBadge for each quality, the lowest first.
    public Sprite[] FrameSprites = [];
    public Sprite[] BadgeSprites = [];

    /// <summary>0: the employee is free, 1: at work.</summary>
    public Sprite[] StateSprites = [];

    public Text NameText = null!;
    public Text DescText = null!;
    public Text LevelText = null!;
    public Text CostText = null!;

    /// <summary>Copied for each attribute; carries an <see cref="EmployeeUi_Item_Propertie"/>.</summary>
    public SceneObject AttrTemplate = null!;
    public SceneObject AttrParent = null!;

    public SceneObject MaxLevelMark = null!;
    public Button UpgradeButton = null!;
    public Button UnassignButton = null!;
    public Button AssignButton = null!;

    /// <summary>An effect that plays once each time it is activated.</summary>
    public SceneObject LevelUpEffect = null!;
}
