namespace Game.Ui.Main;

/// <summary>The storage pool. A bar shows how full it is.</summary>
public sealed class XBuildingChuYuUi : XBuildingUiBase<BuildingChuYuUi>
{
    public static void Show(bool fromTask = false, string targetKind = "", string targetKey = "") =>
        Open<XBuildingChuYuUi>(XGameConsts.UiBuildingChuYu, RabbitEventConsts.StoragePoolId, fromTask, targetKind, targetKey);
}
