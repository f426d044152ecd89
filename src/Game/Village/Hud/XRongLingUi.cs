namespace Game.Village.Hud;

/// <summary>A bar over a building that shows how full it is. Whoever owns it says so as often as it may change.</summary>
public sealed class XRongLingUi : Component
{
    const int LeftMode = 0;

    RongLingUi view = null!;

    /// <param name="mode">0 shows the share that is left, all others how much of how much there is</param>
    /// <param name="follow">where the bar hangs</param>
    /// <param name="style">1 shows amounts in mode 0 too</param>
    public void SetValue(int mode, float current, float max, SceneObject follow, int style = 0)
    {
        var filled = max > 0 ? current / max : 0;
        var showsShare = mode == LeftMode && style != 1;
        if (showsShare) GameUtils.SetTextIfChanged(view.ValueText, $"{100 - (int)(filled * 100)}%");
        else GameUtils.SetTextIfChanged(view.ValueText, $"{GameUtils.FormatBigNumber((long)current)}/{GameUtils.FormatBigNumber((long)max)}");
        view.Fill.Fill = showsShare ? 1 - filled : filled;
        view.ModeZeroGroup.SetActive(mode == LeftMode);
        view.RemainingGroup.SetActive(showsShare);
        view.StyleOneGroup.SetActive(mode == LeftMode && style == 1);
        (view.Anchor.Position, view.Anchor.Rotation) = (follow.Position, follow.Rotation);
    }

    protected override void Created() => view = Object.Get<RongLingUi>()!;
}
