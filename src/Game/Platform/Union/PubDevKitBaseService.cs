using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The publisher's legal texts.</summary>
public static class PubDevKitBaseService
{
    const string Library = "PubSDKDevKit";

    public static void OpenUserProtocol() => CallStatic(Library, "openUserProtocol");
    public static void OpenPrivacyProtocol() => CallStatic(Library, "openPrivacyProtocol");
    public static void OpenIdentifyProtocol() => CallStatic(Library, "openIdentifyProtocol");
    public static string FetchAgeLimitTips() => CallStatic(Library, "fetchAgeLimitTips") as string ?? "";
}
