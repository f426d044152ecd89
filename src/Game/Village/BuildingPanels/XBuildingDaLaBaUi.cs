namespace Game.Village.BuildingPanels;

/// <summary>The broadcast, which spurs everybody on.</summary>
public sealed class XBuildingDaLaBaUi : XBuildingUiBase<BuildingDaLaBaZhiUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingDaLaBaUi>(XGameConsts.UiBuildingDaLaBa, RabbitEventConsts.BroadcastId, fromTask, targetKind, targetKey);
}
