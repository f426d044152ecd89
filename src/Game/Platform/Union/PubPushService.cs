using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Push notifications.</summary>
public static class PubPushService
{
    static object Service => CallStatic("PubPushManager", "getPushService")!;

    /// <summary>Sets the callbacks for notifications.</summary>
    /// <param name="onClick">runs when the player taps a notification, which also opens the game</param>
    /// <param name="onArrive">runs when a notification arrives</param>
    public static void Android_InitPushCallback(Action<PhoneRecord> onClick, Action<PhoneRecord> onArrive)
    {
        Call(Service, "setOnPushClickListener", Callback("OnNotificationClickListener", ("onClick", HandleClick)));
        Call(Service, "setOnPushArriveListener", Callback("OnPushMessageArriveListener", ("onArrive", HandleArrival)));

        void HandleClick(object?[] values)
        {
            Android_StartLaunchActivity();
            onClick((PhoneRecord)values[0]!);
        }

        void HandleArrival(object?[] values) => onArrive((PhoneRecord)values[0]!);
    }

    /// <summary>Opens the game.</summary>
    public static void Android_StartLaunchActivity() => OnUiThread(activity => Call(Service, "startLaunchActivity", activity));
}
