namespace Game.Ui;

/// <summary>Short messages that rise over everything else and fade, the newest on top.</summary>
public static class FloatingTips
{
    const int AboveEverything = 16959;
    const float Seconds = 1.33f;

    public static void ShowTip(string text)
    {
        var tip = new SceneObject("XTips") { Persistent = true };
        var canvas = tip.Add<Canvas>();
        (canvas.Order, canvas.TakesTouches) = (AboveEverything, false);
        var view = new SceneObject("XTipsView", tip).Add<XTipsView>();
        (view.Text, view.FontSize, view.Margin, view.MinWidth) = (text, 40, 20, 360);
        Rise(view.Object, view.Object.Get<FadeGroup>()!, Seconds);
    }

    /// <summary>
    /// Lifts a message a little over the middle of the screen, fades it at the end and destroys it with its canvas. The
    /// player has the same time to read it at any speed of the game.
    /// </summary>
    internal static void Rise(SceneObject message, FadeGroup fade, float seconds)
    {
        message.LocalPosition = new Vector3(0, 360, 0);
        message.MoveLocalTo(new Vector3(0, 450, 0), seconds).With(Ease.InSine).InRealTime().Then(message.Parent!.Destroy);
        XInstance.StartDelay(() => fade.FadeTo(0, seconds / 4).InRealTime(), seconds * 3 / 4, isRealtime: true);
    }
}
