namespace Game.Village.BuildingPanels;

/// <summary>The fish pond, from which people go out to sea.</summary>
public sealed class XBuildingYangZhiUi : XBuildingUiBase<BuildingYangZhiUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingYangZhiUi>(XGameConsts.UiBuildingYangZhi, RabbitEventConsts.FishPondId, fromTask, targetKind, targetKey);
}
