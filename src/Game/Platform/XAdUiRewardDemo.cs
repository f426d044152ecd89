namespace Game.Platform;

/// <summary>The placeholder for a video with a reward. Whoever leaves before its end is asked first, and gets nothing.</summary>
public sealed class XAdUiRewardDemo : XAdUiDemo
{
    const string Title = "激励广告";
    const float Duration = 30;

    SceneObject popup = null!;

    /// <summary>Hears true when it was watched to its end, false when it was given up.</summary>
    public static void Show(Action<bool> onDone) => Show<XAdUiRewardDemo>(order: 20002, onDone);

    protected override void Created()
    {
        Build(Title, Duration);
        BuildConfirmPopup();
    }

    void BuildConfirmPopup()
    {
        var ground = Place<Image>("PopupImg", SafePanel, new Vector2(800, 700), Middle);
        ground.Colour = Colour.White.WithAlpha(0.25f);
        popup = ground.Object;
        MakeText("PopupTitle", popup, new Vector2(750, 300), new Vector2(0.5f, 1), "中途停止广告，将会放弃奖励。", 70);
        MakeChoice("fangqi", BottomLeft, "放弃", GiveUpAd, new Vector2(20, 20));
        MakeChoice("jixu", BottomRight, "继续", ContinueAd, new Vector2(-20, 20));
        popup.SetActive(false);
    }

    void MakeChoice(string name, Vector2 corner, string label, Action onClick, Vector2 offset)
    {
        var size = new Vector2(350, 150);
        MakeButton($"{name}Btn", popup, size, corner, Colour.Clear, onClick, offset);
        MakeText($"{name}Text", popup, size, corner, label, 60, offset);
    }

    protected override void Frame()
    {
        if (!popup.IsActive) CountDown(" X");
    }

    protected override void Close()
    {
        if (Finished) End(isWatched: true);
        else Ask(true);
    }

    void GiveUpAd() => End(isWatched: false);
    void ContinueAd() => Ask(false);

    void Ask(bool isAsking)
    {
        popup.SetActive(isAsking);
        TitleText.Object.SetActive(!isAsking);
    }
}
