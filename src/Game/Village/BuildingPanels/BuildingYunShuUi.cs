namespace Game.Village.BuildingPanels;

/// <summary>The parts of the transport team's panel.</summary>
public sealed class BuildingYunShuUi : BuildingUiBase;
