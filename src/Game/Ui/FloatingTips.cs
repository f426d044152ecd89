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
        var view = new SceneObject("XTipsView", tip) { LocalPosition = new Vector3(0, 360, 0) }.Add<XTipsView>();
        view.Text = text;
        view.Object.MoveLocalTo(new Vector3(0, 450, 0), Seconds).With(Ease.InSine).InRealTime().Then(tip.Destroy);
        Tween.Float(tip, () => 1, alpha => view.Alpha = alpha, 0, Seconds).With(FadeInLastQuarter).InRealTime();
    }

    static float FadeInLastQuarter(float time) => Math.Max(0, 4 * time - 3);
}
