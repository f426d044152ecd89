namespace Game.Village.BuildingPanels;

/// <summary>The panel of the fish pond, where the fishers are employed.</summary>
public sealed class XBuildingYangZhiUi : XBuildingUiBase<BuildingYangZhiUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingYangZhiUi>(XGameConsts.UiBuildingYangZhi, RabbitEventConsts.FishPondId, fromTask, targetKind, targetKey);
}
