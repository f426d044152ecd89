namespace Game.SeaEvents.Giant;

/// <summary>The panel of the giants: when the next one comes, the way to it, and those already landed.</summary>
public sealed class XSuperBigUi : Component
{
    const string Brown = "<color=#763301>", Green = "<color=#4D9D13>", Red = "<color=#DE0202>";

    SuperBigUi view = null!;

    static GiantCatchState Giant => PlayerDataRegistry.Instance.GiantCatch!;
    static XStaticMgr Tables => XStaticMgr.Instance;

    public static void Show() => GameUtils.OpenPanel<XSuperBigUi>(XGameConsts.UiSuperBig);

    protected override void Started()
    {
        view = Object.Get<SuperBigUi>()!;
        view.CloseButton.Clicked += Close;
        view.StartButton.Clicked += AskToStart;
        view.RadarHost.Add<XWinSuperBigUi>().InPanel = true;
        foreach (var id in Giant.CaughtList)
            if (Tables.GetFishRow(id) is { } giant) AddToCollection(giant);
        XMainGameNew.Instance.SetMainEnterShown(false);
    }

    protected override void Frame()
    {
        var left = SuperBigLogic.SecondsToNext;
        GameUtils.SetTextIfChanged(view.StatusText, left switch
        {
            null => $"{Brown}{UiTexts.NoSeaBeastSignal}</color>",
            0 => $"{Red}{UiTexts.SeaBeastReachable}</color>",
            { } seconds => $"{Brown}【{NextName}】</color>{Green}{TimeUtil.FormatCountdown(seconds)} </color>{Brown}后抵达</color>",
        });
        if (left == 0) UiGray.ClearGray(view.StartButton);
        else UiGray.SetGray(view.StartButton);
    }

    static string NextName => Tables.GetSuperBigRow(Giant.Stage) is { } next ? Tables.GetFishRow(next.FishId)?.Name ?? "" : "";

    void AddToCollection(FishRow giant)
    {
        var thing = GameUtils.Instantiate(view.ItemTemplate);
        thing.SetParent(view.ListContent);
        var item = thing.Get<SuperBigItemUi>()!;
        var quality = Math.Max(0, giant.Quality - 1);
        (item.Frame.Sprite, item.Back.Sprite) = (item.FrameSprites[quality], item.BackSprites[quality]);
        item.Icon.Sprite = Resources.Load<Sprite>(giant.ListIcon);
        item.NameText.Value = giant.Name;
    }

    /// <summary>The panel waits behind the question, and is not needed any more once the giant is awake.</summary>
    void AskToStart()
    {
        if (SuperBigLogic.SecondsToNext != 0) return;
        Object.SetActive(false);
        XQiPaoTipsUi.Show(TripQuestion.Giant, onClose: () => Object.SetActive(true), onStart: Object.Destroy);
    }

    void Close()
    {
        Object.Destroy();
        XMainGameNew.Instance.SetMainEnterShown(true);
    }
}
