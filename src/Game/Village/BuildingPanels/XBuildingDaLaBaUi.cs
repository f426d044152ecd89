namespace Game.Village.BuildingPanels;

/// <summary>The panel of the loudspeaker building, whose upgrades improve the loudspeaker of the HUD.</summary>
public sealed class XBuildingDaLaBaUi : XBuildingUiBase<BuildingDaLaBaZhiUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingDaLaBaUi>(XGameConsts.UiBuildingDaLaBa, RabbitEventConsts.BroadcastId, fromTask, targetKind, targetKey);
}
