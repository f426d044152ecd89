namespace Game.Ui.Main;

/// <summary>The parts of the storage pool's panel.</summary>
public sealed class BuildingChuYuUi : BuildingUiBase;
