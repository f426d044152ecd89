namespace Game.Trips.Questions;

/// <summary>The store of rare fish is full, so no trip can bring another one. Offers more room for a video.</summary>
public sealed class XRongLiangTipsUi : Component
{
    Action? onReward, onClose;

    /// <summary>The opener makes the room: after a video the first action runs, otherwise the second.</summary>
    public static void Show(Action? onReward, Action? onClose = null)
    {
        var panel = GameUtils.OpenPanel<XRongLiangTipsUi>(XGameConsts.UiRongLiangTips);
        (panel.onReward, panel.onClose) = (onReward, onClose);
    }

    /// <summary>Goes on at once when there is room, otherwise after the player has made some.</summary>
    public static void EnsureRoom(Action next, Action? onClose = null)
    {
        if (FishLogic.HasRareStoreRoom) next();
        else Show(() =>
        {
            if (FishLogic.ExpandRareStorage() == 0) next();
        }, onClose);
    }

    protected override void Started()
    {
        XMainGameNew.Instance.SetMainEnterShown(false);
        var view = Object.Get<RongLiangTipsUi>()!;
        view.MessageText.Value = UiTexts.RareStorageAdOffer;
        view.CloseButton.Clicked += Close;
        view.CloseButton2.Clicked += Close;
        view.VideoButton.Clicked += () => AnalyticsEvents.ShowRewardedVideo(Reward, AnalyticsEvents.AdUnlockThreeSlots, AnalyticsEvents.AdFishStoreFullTip);
        AnalyticsEvents.LogAdButtonShow(AnalyticsEvents.AdUnlockThreeSlots, AnalyticsEvents.AdFishStoreFullTip);
    }

    void Reward()
    {
        onReward?.Invoke();
        Object.Destroy();
    }

    void Close()
    {
        XMainGameNew.Instance.SetMainEnterShown(true);
        onClose?.Invoke();
        Object.Destroy();
    }
}
