using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>A strip that lies over the game.</summary>
public sealed class PubBannerAd : PubMediationAd
{
    /// <summary>Hears the library's name of whatever happens to it.</summary>
    public Action<string>? Happened { get; set; }

    public void LoadBannerAd(AdSlot slot, int width, int height) => Load("loadBannerAd", new PhoneRecord("PubMediationAdBannerAdDTO")
    {
        ["codeID"] = slot.Here,
        ["orientation"] = 2,
        ["width"] = width,
        ["height"] = height,
        ["allowShowCloseBtn"] = false,
    }, "PubMediationAdService$MediationBannerAdListener", "onBannerAdLoad");

    public void ShowBannerAd(int x, int y) => Show("showBannerAd", Callback("PubMediationAdBannerAd$InteractionCallback",
        [.. new[] { "onDidBecomeVisible", "onDidClick", "onWillPresentFullScreenModal" }.Select(name => (name, (Action<object?[]>)(_ => Happened?.Invoke(name))))]), x, y);
}
