namespace Game.Staff;

/// <summary>An attribute of an employee.</summary>
public sealed class EmployeeUi_Item_Propertie : Component
{
    public Text ValueText = null!;
    public Image Icon = null!;
    public Button Button = null!;
}
