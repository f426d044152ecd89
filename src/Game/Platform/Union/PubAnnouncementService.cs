using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Announcements of the publisher. The game does not show them.</summary>
public static class PubAnnouncementService
{
    /// <summary>Asks for the number of announcements, because the SDK expects that. The answer is ignored.</summary>
    public static void QueryCount()
    {
        var service = CallStatic("PubSDKDevKit", "getAnnouncementService")!;
        Call(service, "queryCount", Callback("PubQueryAnnouncementCountCallback"));
    }
}
