namespace Game.Ui.Main;

/// <summary>The fish market, with all the prices.</summary>
public sealed class XBuildingYuShiUi : XBuildingUiBase<BuildingYuShiUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingYuShiUi>(XGameConsts.UiBuildingYuShi, RabbitEventConsts.FishMarketId, fromTask, targetKind, targetKey);
}
