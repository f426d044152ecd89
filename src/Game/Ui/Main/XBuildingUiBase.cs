namespace Game.Ui.Main;

/// <summary>The panel of a building: what it can do now, what the next level brings, and what can be bought for it.</summary>
public abstract partial class XBuildingUiBase<TView> : Component where TView : BuildingUiBase
{
    public string BuildingId { get; private set; } = "";

    /// <summary>Opened by a task: a hand points at the button that the task is about.</summary>
    public bool FromTask { get; private set; }
    public string TargetKind { get; private set; } = "";
    public string TargetKey { get; private set; } = "";

    protected static void Open<TPanel>(string template, string buildingId, bool fromTask, string targetKind, string targetKey)
        where TPanel : XBuildingUiBase<TView>, new()
    {
        var panel = GameUtils.OpenPanel<TPanel>(template);
        (panel.BuildingId, panel.FromTask, panel.TargetKind, panel.TargetKey) = (buildingId, fromTask, targetKind, targetKey);
    }
}
