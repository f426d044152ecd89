namespace Game.Platform;

/// <summary>
/// A video that the player watches for a reward. The game is saved before it, and frozen, silent and covered until its
/// outcome.
/// </summary>
internal sealed class RewardedVideo(
    Action? onReward, string placement, string category, string sceneDescribe, Action? onFail, Action? onLoadFail)
{
    public const string NoVideo = "广告视频加载失败";

    bool wasMusicHeld, wasSoundOff;
    XLoadingUiSmall? spinner;
    string logName = "";

    /// <summary>The request gets three callbacks, for: rewarded, closed without a reward, nothing to show.</summary>
    public void Show(Action<Action, Action, Action> request, string requestLogName = "XSdkHelper.GuangGao")
    {
        logName = requestLogName;
        PlayerLogic.SaveAll();
        XUpdate.Pause();
        Silence();
        AnalyticsEvents.LogAdButtonClick(placement, category);
        AnalyticsEvents.LogAdShow(placement, category, sceneDescribe);
        spinner = XLoadingUiSmall.Show();
        request(Rewarded, ClosedWithoutReward, LoadFailed);
    }

    void Rewarded()
    {
        GoOn("succ");
        onReward?.Invoke();
        LogEnd("成功");
    }

    void ClosedWithoutReward()
    {
        GoOn("close noreward");
        onFail?.Invoke();
        XNewTipsUi.ShowTip("抱歉，广告异常关闭，未能获取奖励");
        LogEnd("无奖励关闭");
    }

    void LoadFailed()
    {
        GoOn("load fail");
        XNewTipsUi.ShowTip(NoVideo);
        onLoadFail?.Invoke();
        LogEnd("加载失败");
    }

    void GoOn(string outcome)
    {
        Log.Info($"{logName} {outcome}");
        spinner?.Close();
        XUpdate.Resume();
        RestoreSound();
    }

    void LogEnd(string result) => AnalyticsEvents.LogAdShowEnd(placement, category, result);

    void Silence()
    {
        wasMusicHeld = XMusic.PauseCount > 0;
        wasSoundOff = !XSound.IsEnabled;
        XMusic.PauseCount = 1;
        XSound.IsEnabled = false;
        if (!wasSoundOff) XSound.PauseAll(true);
    }

    void RestoreSound()
    {
        XMusic.PauseCount = wasMusicHeld ? 1 : 0;
        XSound.IsEnabled = !wasSoundOff;
        if (!wasSoundOff) XSound.PauseAll(false);
    }
}
