namespace Game.Ui.Main;

/// <summary>The parts of the fish market's panel.</summary>
public sealed class BuildingYuShiUi : BuildingUiBase;
