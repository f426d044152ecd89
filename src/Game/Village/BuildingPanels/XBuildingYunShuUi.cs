namespace Game.Village.BuildingPanels;

/// <summary>The panel of the transport team, whose carriers bring the fish to the market.</summary>
public sealed class XBuildingYunShuUi : XBuildingUiBase<BuildingYunShuUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingYunShuUi>(XGameConsts.UiBuildingYunShu, RabbitEventConsts.TransportTeamId, fromTask, targetKind, targetKey);
}
