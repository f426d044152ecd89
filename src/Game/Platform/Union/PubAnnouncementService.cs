using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>News from the publisher.</summary>
public static class PubAnnouncementService
{
    /// <summary>The game has no use for the answer, but the library wants to be asked.</summary>
    public static void QueryCount() =>
        Call(CallStatic("PubSDKDevKit", "getAnnouncementService")!, "queryCount", Callback("PubQueryAnnouncementCountCallback"));
}
