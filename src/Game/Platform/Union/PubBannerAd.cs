using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>A banner ad, which the SDK draws over the game.</summary>
public sealed class PubBannerAd : PubMediationAd
{
    /// <summary>Called for each event of the visible banner, with the SDK's name for the event, such as "onDidClick".</summary>
    public Action<string>? Interacted { get; set; }

    public void LoadBannerAd(AdSlot slot, int width, int height)
    {
        var request = new PhoneRecord("PubMediationAdBannerAdDTO")
        {
            ["codeID"] = slot.IdForThisSystem,
            ["orientation"] = 2, // a constant of the SDK
            ["width"] = width,
            ["height"] = height,
            ["allowShowCloseBtn"] = false,
        };
        Load("loadBannerAd", request, "PubMediationAdService$MediationBannerAdListener", "onBannerAdLoad");
    }

    /// <summary>Shows the loaded banner.</summary>
    /// <param name="x">distance of the banner from the left edge of the phone's screen, in pixels</param>
    /// <param name="y">distance of the banner from the top edge of the phone's screen, in pixels</param>
    public void ShowBannerAd(int x, int y)
    {
        var interaction = Callback("PubMediationAdBannerAd$InteractionCallback",
            ("onDidBecomeVisible", _ => Interacted?.Invoke("onDidBecomeVisible")),
            ("onDidClick", _ => Interacted?.Invoke("onDidClick")),
            ("onWillPresentFullScreenModal", _ => Interacted?.Invoke("onWillPresentFullScreenModal")));
        Show("showBannerAd", interaction, x, y);
    }
}
