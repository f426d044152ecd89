namespace Game.Village.BuildingPanels;

/// <summary>A place for an employee in a building.</summary>
public sealed class BuildingUi_Employee_Item : Component
{
    public Image Icon = null!;
    public Text LevelText = null!;
    public Text NameText = null!;
    public Button RemoveButton = null!;
    public Button PickButton = null!;
    public Button AddButton = null!;
    public SceneObject OccupiedGroup = null!;
    public SceneObject EmptyGroup = null!;
    public new Image Frame = null!;
    public Image Badge = null!;

    /// <summary>By quality.</summary>
    public Sprite[] FrameSprites = [];
    public Sprite[] BadgeSprites = [];
    public SceneObject RedPoint = null!;
}
