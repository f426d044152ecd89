namespace Game.Village.BuildingPanels;

/// <summary>The parts of an employee slot in a building's panel.</summary>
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

    // The pictures of Frame and Badge for each quality of an employee, the lowest first.
    public Sprite[] FrameSprites = [];
    public Sprite[] BadgeSprites = [];

    public SceneObject RedPoint = null!;
}
