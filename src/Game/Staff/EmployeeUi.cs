namespace Game.Staff;

/// <summary>Widgets of the employee handbook.</summary>
public sealed class EmployeeUi : Component
{
    public Toggle FishingTab = null!;
    public Toggle TransportTab = null!;
    public SceneObject FishingTabDot = null!;
    public SceneObject TransportTabDot = null!;
    public Button CloseButton = null!;
    public Text MoneyText = null!;

    /// <summary>Template of an employee's row, with an <see cref="EmployeeUi_Item"/>.</summary>
    public SceneObject RowTemplate = null!;
    public ScrollView ListScroll = null!;
    public SceneObject ListContent = null!;

    // Shown instead of ListScroll when the player wants to fill a free slot in a building but all employees are at work.
    public Button HireButton = null!;
    public ScrollView HireListScroll = null!;
    public SceneObject HireListContent = null!;

    // The tip that explains an attribute when it is tapped. The mask covers the screen, so that the next tap closes the tip.
    public SceneObject Tip = null!;
    public Text TipTitle = null!;
    public Text TipNext = null!;
    public Button TipMaskButton = null!;
}
