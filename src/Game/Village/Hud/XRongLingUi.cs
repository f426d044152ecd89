namespace Game.Village.Hud;

/// <summary>A bar over a building that shows how full it is. The building calls <see cref="SetValue"/> in every frame.</summary>
public sealed class XRongLingUi : Component
{
    const int FreeShareMode = 0, AmountStyle = 1;

    RongLingUi view = null!;

    /// <summary>Shows how full the building is, as a bar and a text.</summary>
    /// <param name="mode">0: the text is the free share, such as "75%"; other values: the amount, such as "3200/5000"</param>
    /// <param name="follow">the object that gives the bar its position and rotation</param>
    /// <param name="style">1: the text is always the amount, even in mode 0</param>
    public void SetValue(int mode, float current, float max, SceneObject follow, int style = 0)
    {
        var filled = max > 0 ? current / max : 0;
        var isModeZero = mode == FreeShareMode;
        var isAmountWanted = style == AmountStyle;
        var showsFreeShare = isModeZero && !isAmountWanted;
        if (showsFreeShare) GameUtils.SetTextIfChanged(view.ValueText, $"{100 - (int)(filled * 100)}%");
        else GameUtils.SetTextIfChanged(view.ValueText, $"{Format(current)}/{Format(max)}");
        view.Fill.Fill = showsFreeShare ? 1 - filled : filled;
        view.ModeZeroGroup.SetActive(isModeZero);
        view.RemainingGroup.SetActive(showsFreeShare);
        view.StyleOneGroup.SetActive(isModeZero && isAmountWanted);
        view.Anchor.Position = follow.Position;
        view.Anchor.Rotation = follow.Rotation;

        static string Format(float amount) => GameUtils.FormatBigNumber((long)amount);
    }

    protected override void Created() => view = Object.Get<RongLingUi>()!;
}
