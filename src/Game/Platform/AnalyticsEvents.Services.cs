namespace Game.Platform;

/// <summary>What the panels ask of the platform.</summary>
public static partial class AnalyticsEvents
{
    /// <summary>
    /// Exactly one of the callbacks runs later. A request made while another video is on its way is ignored.
    /// </summary>
    public static void ShowRewardedVideo(
        Action? onReward, string placement, string category, string sceneDescribe = DefaultSceneDescribe,
        Action? onFail = null, Action? onLoadFail = null)
    {
        if (XSdk.Instance.IsVideoPending) return;
        var video = new RewardedVideo(onReward, placement, category, sceneDescribe, onFail, onLoadFail);
        video.Show();
        XSdk.Instance.ShowRewardedVideo(video.Rewarded, video.ClosedWithoutReward, video.LoadFailed);
    }

    /// <summary>The same on the platform's second placement.</summary>
    public static void ShowRewardedVideoTwo(
        Action? onReward, string placement, string category, string sceneDescribe = DefaultSceneDescribe,
        Action? onFail = null, Action? onLoadFail = null)
    {
        if (XSdk.Instance.IsVideoPending) return;
        var video = new RewardedVideo(onReward, placement, category, sceneDescribe, onFail, onLoadFail);
        video.Show();
        XSdk.Instance.ShowRewardedVideoTwo(video.Rewarded, video.ClosedWithoutReward, video.LoadFailed);
    }

    public static void RedeemCode(string code, Action<string>? onOk, Action<int, string>? onFail) =>
        XSdk.Instance.RedeemCode(code, answer => onOk?.Invoke(answer), (error, message) => onFail?.Invoke(error, message));

    public static void OpenFeedback() => XSdk.Instance.OpenFeedback();
    public static void RequestAppRating() => XSdk.Instance.RequestAppRating();
}
