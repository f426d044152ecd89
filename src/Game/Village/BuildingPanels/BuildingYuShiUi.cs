namespace Game.Village.BuildingPanels;

/// <summary>Widgets of the fish market's panel.</summary>
public sealed class BuildingYuShiUi : BuildingUiBase;
