using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The window in which players write to the publisher.</summary>
public static class PubFeedbackService
{
    /// <summary>The last callback hears whether something was sent.</summary>
    public static void OpenUserFeedback(Action onOpen, Action<int, string> onOpenFailed, Action<bool> onClose) => OnUiThread(activity =>
        Call(CallStatic("PubAccountManager", "getFeedbackService")!, "openUserFeedback", activity, Callback("PubUserFeedbackCallback",
            ("onOpenSuccess", _ => onOpen()),
            ("onOpenFail", values => onOpenFailed((int)values[0]!, (string)values[1]!)),
            ("onClose", values => onClose((bool)values[0]!)))));
}
