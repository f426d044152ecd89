namespace Game.Village.BuildingPanels;

/// <summary>What the panels of all buildings carry.</summary>
public abstract class BuildingUiBase : Component
{
    public BuildingUiBaseCommom Common = null!;
    public Text MoneyText = null!;
}
