namespace Game.Ui;

/// <summary>A toast: the answer to everything that is refused, and a small notice now and then.</summary>
public sealed class XNewTipsUi : Component
{
    const float Seconds = 2;

    public static void ShowTip(string text)
    {
        var toast = GameUtils.OpenPanel<XNewTipsUi>(XGameConsts.UiNewTips).Object;
        toast.Persistent = true;
        var view = toast.Get<NewTipsUi>()!;
        view.MessageText.Value = view.MessageTextCopy.Value = text;
        FloatingTips.Rise(view.Box, view.FadeGroup, Seconds);
    }
}
