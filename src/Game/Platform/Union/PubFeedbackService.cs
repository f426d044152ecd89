using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The window in which players can send feedback to the publisher.</summary>
public static class PubFeedbackService
{
    /// <summary>Opens the window.</summary>
    /// <param name="onOpenFailed">receives an error code and a message</param>
    /// <param name="onClose">receives whether the player has sent any feedback</param>
    public static void OpenUserFeedback(Action onOpen, Action<int, string> onOpenFailed, Action<bool> onClose) => OnUiThread(activity =>
    {
        var service = CallStatic("PubAccountManager", "getFeedbackService")!;
        var callback = Callback("PubUserFeedbackCallback",
            ("onOpenSuccess", _ => onOpen()),
            ("onOpenFail", values => onOpenFailed((int)values[0]!, (string)values[1]!)),
            ("onClose", values => onClose((bool)values[0]!)));
        Call(service, "openUserFeedback", activity, callback);
    });
}
