namespace Game.Village.BuildingPanels;

/// <summary>Widgets of the loudspeaker building's panel.</summary>
public sealed class BuildingDaLaBaZhiUi : BuildingUiBase;
