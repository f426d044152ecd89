namespace Game.Village.BuildingPanels;

/// <summary>Base class for the widgets of a building's panel. Each panel has its own subclass.</summary>
public abstract class BuildingUiBase : Component
{
    public BuildingUiBaseCommom Common = null!;
    public Text MoneyText = null!;
}
