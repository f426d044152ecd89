namespace Game.Platform;

/// <summary>A video that the player watches for a reward. Until its outcome the game is frozen and silent.</summary>
internal sealed class RewardedVideo(
    Action? onReward, string placement, string category, string sceneDescribe, Action? onFail, Action? onLoadFail)
{
    bool wasMusicHeld, wasSoundOff;

    public void Show()
    {
        Silence();
        AnalyticsEvents.LogAdButtonClick(placement, category);
        AnalyticsEvents.LogAdShow(placement, category, sceneDescribe);
    }

    public void Rewarded()
    {
        End("succ");
        onReward?.Invoke();
        LogEnd("成功");
    }

    public void ClosedWithoutReward()
    {
        End("close noreward");
        onFail?.Invoke();
        LogEnd("无奖励关闭");
    }

    public void LoadFailed()
    {
        End("load fail");
        onLoadFail?.Invoke();
        LogEnd("加载失败");
    }

    void End(string outcome)
    {
        Log.Info($"XSdkHelper.GuangGao {outcome}");
        RestoreSound();
    }

    void LogEnd(string result) => AnalyticsEvents.LogAdShowEnd(placement, category, sceneDescribe, result);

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
