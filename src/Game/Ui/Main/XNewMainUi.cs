namespace Game.Ui.Main;

/// <summary>The HUD over the village and its sea, from which everything is begun that is no building.</summary>
public sealed class XNewMainUi : XMainUiBase
{
    static XNewMainUi? current;

    NewMainUi view = null!;
    Action? onReady;

    public static XNewMainUi? Instance => current.IsAlive() ? current : null;

    /// <summary>None when there is one already.</summary>
    public static SceneObject? Show(Action? onReady = null)
    {
        if (Instance != null) return null;
        current = GameUtils.OpenPanel<XNewMainUi>(XGameConsts.UiNewMain);
        current.onReady = onReady;
        return current.Object;
    }

    protected override void Started()
    {
        base.Started();
        view = Object.Get<NewMainUi>()!;
        view.TaskBar.Add<XMainTaskUi>();
        view.UploadButton.Object.Add<BackupGesture>();
        ShowMainEnter(true, PlayPendingCoins);
        onReady?.Invoke();
    }

    protected override void Frame()
    {
        base.Frame();
        view.TaskBar.SetActive(FlagStore.Instance.IsSet(XGameConsts.FeatureTask));
    }

    /// <summary>What a trip has earned.</summary>
    void PlayPendingCoins()
    {
        if (!EntranceSwitching && XMainGameNew.Instance.TakePendingCoins() > 0) XMainGameNew.Instance.PlayCoinFly();
    }
}
