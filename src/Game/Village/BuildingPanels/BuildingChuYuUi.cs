namespace Game.Village.BuildingPanels;

/// <summary>The parts of the storage pool's panel.</summary>
public sealed class BuildingChuYuUi : BuildingUiBase;
