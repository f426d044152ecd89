namespace Game.Village.BuildingPanels;

/// <summary>Widgets of the transport team's panel.</summary>
public sealed class BuildingYunShuUi : BuildingUiBase;
