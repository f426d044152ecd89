namespace Game.Village.BuildingPanels;

/// <summary>Widgets of an employee slot in a building's panel.</summary>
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

    // Sprites for Frame and Badge, by the quality of the employee, lowest first.
    public Sprite[] FrameSprites = [];
    public Sprite[] BadgeSprites = [];

    public SceneObject RedPoint = null!;
}
