namespace Game.Village.BuildingPanels;

/// <summary>The parts of the broadcast's panel.</summary>
public sealed class BuildingDaLaBaZhiUi : BuildingUiBase;
