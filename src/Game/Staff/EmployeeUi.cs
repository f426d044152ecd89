namespace Game.Staff;

/// <summary>The parts of the employee handbook.</summary>
public sealed class EmployeeUi : Component
{
    public Toggle FishingTab = null!;
    public Toggle TransportTab = null!;
    public SceneObject FishingTabDot = null!;
    public SceneObject TransportTabDot = null!;
    public Button CloseButton = null!;
    public Text MoneyText = null!;

    /// <summary>Copied for each employee; carries an <see cref="EmployeeUi_Item"/>.</summary>
    public SceneObject RowTemplate = null!;
    public ScrollView ListScroll = null!;
    public SceneObject ListContent = null!;

    // In place of the list when nobody is free.
    public Button HireButton = null!;
    public ScrollView HireListScroll = null!;
    public SceneObject HireListContent = null!;

    public SceneObject Tip = null!;
    public Text TipTitle = null!;
    public Text TipNext = null!;
    public Button TipMaskButton = null!;
}
