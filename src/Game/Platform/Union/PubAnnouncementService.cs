using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The publisher's announcements, which the game does not show.</summary>
public static class PubAnnouncementService
{
    /// <summary>Asks for the number of announcements, because the SDK expects this. The reply is ignored.</summary>
    public static void QueryCount()
    {
        var service = CallStatic("PubSDKDevKit", "getAnnouncementService")!;
        Call(service, "queryCount", Callback("PubQueryAnnouncementCountCallback"));
    }
}
