namespace Game.Progress.Tutorial;

/// <summary>A panel with a pointing hand. A tap anywhere closes it.</summary>
[Unreached]
public sealed class XNewHandPointUi : Component
{
    Action? onClose;

    public static void Show(Action? onClose = null) => GameUtils.OpenPanel<XNewHandPointUi>(XGameConsts.UiNewHandPoint).onClose = onClose;

    public void Close()
    {
        onClose?.Invoke();
        Object.Destroy();
    }

    protected override void Started() => Object.Get<NewHandPointUi>()!.Button.Clicked += Close;
}
