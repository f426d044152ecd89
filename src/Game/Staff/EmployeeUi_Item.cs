namespace Game.Staff;

/// <summary>Widgets of an employee's row in the handbook.</summary>
public sealed class EmployeeUi_Item : Component
{
    public Image Portrait = null!;
    public Image QualityFrame = null!;
    public Image QualityBadge = null!;
    public Image StateImage = null!;

    // Sprites for QualityFrame and QualityBadge, indexed by quality, lowest first.
    public Sprite[] FrameSprites = [];
    public Sprite[] BadgeSprites = [];

    /// <summary>Sprites for an employee who is free (0) or at work (1).</summary>
    public Sprite[] StateSprites = [];

    public Text NameText = null!;
    public Text DescText = null!;
    public Text LevelText = null!;
    public Text CostText = null!;

    /// <summary>Template of an attribute, with an <see cref="EmployeeUi_Item_Propertie"/>.</summary>
    public SceneObject AttrTemplate = null!;
    public SceneObject AttrParent = null!;

    public SceneObject MaxLevelMark = null!;
    public Button UpgradeButton = null!;
    public Button UnassignButton = null!;
    public Button AssignButton = null!;

    /// <summary>An effect that plays once each time it is activated.</summary>
    public SceneObject LevelUpEffect = null!;
}
