namespace Game.Village.BuildingPanels;

/// <summary>The parts of the loudspeaker building's panel.</summary>
public sealed class BuildingDaLaBaZhiUi : BuildingUiBase;
