namespace Game.Village.BuildingPanels;

/// <summary>Widgets of the storage pool's panel.</summary>
public sealed class BuildingChuYuUi : BuildingUiBase;
