namespace Game.Village.BuildingPanels;

/// <summary>Widgets of the fish pond's panel.</summary>
public sealed class BuildingYangZhiUi : BuildingUiBase;
