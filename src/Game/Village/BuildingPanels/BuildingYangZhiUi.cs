namespace Game.Village.BuildingPanels;

/// <summary>The parts of the fish pond's panel.</summary>
public sealed class BuildingYangZhiUi : BuildingUiBase;
