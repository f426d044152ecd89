namespace Game.Village.BuildingPanels;

/// <summary>The parts of the fish market's panel.</summary>
public sealed class BuildingYuShiUi : BuildingUiBase;
