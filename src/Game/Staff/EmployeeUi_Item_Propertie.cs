namespace Game.Staff;

/// <summary>Widgets of one attribute in an employee's row of the handbook.</summary>
public sealed class EmployeeUi_Item_Propertie : Component
{
    public Text ValueText = null!;
    public Image Icon = null!;
    public Button Button = null!;
}
