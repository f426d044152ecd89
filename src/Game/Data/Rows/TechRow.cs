namespace Game.Data.Rows;

/// <summary>How an attribute of buildings and employees is shown.</summary>
public sealed class TechRow : StaticRow
{
    [Bytes(32)] public string Id = ""; // the name that the rules look for, such as 储鱼容量
    [Bytes(64)] public string BuildingIcon = "";
    [Bytes(64)] public string EmployeeIcon = "";
    [Bytes(32)] public string Label = "";
    [Bytes(64)] public string BaseFormat = ""; // {0} = the value
    [Bytes(64)] public string BonusFormat = ""; // {0} = what is added
}
