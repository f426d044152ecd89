namespace Game.Data.Rows;

/// <summary>How panels show an attribute of buildings and employees. A technology raises the attribute with the same id.</summary>
public sealed class TechRow : StaticRow
{
    [Bytes(32)] public string Id = ""; // name of the attribute, such as 储鱼容量
    [Bytes(64)] public string BuildingIcon = "";
    [Bytes(64)] public string EmployeeIcon = "";
    [Bytes(32)] public string Label = "";
    [Bytes(64)] public string BaseFormat = ""; // {0} = the value
    [Bytes(64)] public string BonusFormat = ""; // {0} = the increase
}
