using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>A video with a reward.</summary>
public sealed class PubRewardVideoAd : PubMediationAd
{
    /// <summary>It can be shown without a wait.</summary>
    public Action? Cached { get; set; }
    public Action? Shown { get; set; }
    public Action? Clicked { get; set; }
    public Action? Closed { get; set; }
    public Action? VideoError { get; set; }

    /// <summary>Whether the publisher checked it, how much it is worth, and the reward's name.</summary>
    public Action<bool, float, string>? RewardVerify { get; set; }

    public void LoadRewardAd(AdSlot slot, string userId) => Load("loadRewardAd", new PhoneRecord("PubMediationAdRewardVideoAdDTO")
    {
        ["codeID"] = slot.Here,
        ["videoPlayOrientation"] = 1,
        ["expectedImageSize"] = new PhoneRecord("PubMediationAdBaseConfigAdDTO$ExpectedImageSize") { ["width"] = 0, ["height"] = 0 },
        ["isPopDownLoadWindow"] = false,
        ["userID"] = userId,
        ["rewardName"] = "金币",
        ["rewardAmount"] = 5,
        ["mediaExtra"] = "media_extra",
        ["mediaExtraKey"] = "",
    }, "PubMediationAdService$MediationRewardVideoAdListener", "onRewardVideoAdLoad", ("onRewardVideoCached", _ => Cached?.Invoke()));

    public void ShowRewardAd() => Show("showRewardAd", Callback("PubMediationAdRewardVideoAd$InteractionCallback",
        ("onRewardedAdShow", _ => Shown?.Invoke()),
        ("onRewardClick", _ => Clicked?.Invoke()),
        ("onRewardedAdClosed", _ => Closed?.Invoke()),
        ("onVideoError", _ => VideoError?.Invoke()),
        ("onRewardVerify", values => RewardVerify?.Invoke((bool)values[0]!, (float)values[1]!, (string)values[2]!))));
}
