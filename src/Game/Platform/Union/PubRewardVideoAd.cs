using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>A video ad that earns the player a reward.</summary>
public sealed class PubRewardVideoAd : PubMediationAd
{
    /// <summary>Called when the whole video has been downloaded and can be shown without waiting.</summary>
    public Action? Cached { get; set; }
    public Action? Shown { get; set; }
    public Action? Clicked { get; set; }
    public Action? Closed { get; set; }
    public Action? VideoError { get; set; }

    /// <summary>Called with three values: whether the publisher has verified the reward, its amount, and its name.</summary>
    public Action<bool, float, string>? RewardVerify { get; set; }

    public void LoadRewardAd(AdSlot slot, string userId)
    {
        var request = new PhoneRecord("PubMediationAdRewardVideoAdDTO")
        {
            ["codeID"] = slot.IdForThisSystem,
            ["videoPlayOrientation"] = 1, // a constant of the SDK
            ["expectedImageSize"] = new PhoneRecord("PubMediationAdBaseConfigAdDTO$ExpectedImageSize") { ["width"] = 0, ["height"] = 0 },
            ["isPopDownLoadWindow"] = false,
            ["userID"] = userId,
            ["rewardName"] = "金币", // name and amount are only logged; the game itself decides on the reward
            ["rewardAmount"] = 5,
            ["mediaExtra"] = "media_extra",
            ["mediaExtraKey"] = "",
        };
        Load("loadRewardAd", request, "PubMediationAdService$MediationRewardVideoAdListener", "onRewardVideoAdLoad",
            ("onRewardVideoCached", _ => Cached?.Invoke()));
    }

    public void ShowRewardAd()
    {
        var interaction = Callback("PubMediationAdRewardVideoAd$InteractionCallback",
            ("onRewardedAdShow", _ => Shown?.Invoke()),
            ("onRewardClick", _ => Clicked?.Invoke()),
            ("onRewardedAdClosed", _ => Closed?.Invoke()),
            ("onVideoError", _ => VideoError?.Invoke()),
            ("onRewardVerify", values => RewardVerify?.Invoke((bool)values[0]!, (float)values[1]!, (string)values[2]!)));
        Show("showRewardAd", interaction);
    }
}
