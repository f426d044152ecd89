using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Messages on the phone's lock screen.</summary>
public static class PubPushService
{
    static object Service => CallStatic("PubPushManager", "getPushService")!;

    /// <summary>A tapped message also opens the game.</summary>
    public static void Android_InitPushCallback(Action<PhoneRecord> onClick, Action<PhoneRecord> onArrive)
    {
        Call(Service, "setOnPushClickListener", Callback("OnNotificationClickListener", ("onClick", values =>
        {
            Android_StartLaunchActivity();
            onClick((PhoneRecord)values[0]!);
        })));
        Call(Service, "setOnPushArriveListener", Callback("OnPushMessageArriveListener", ("onArrive", values => onArrive((PhoneRecord)values[0]!))));
    }

    public static void Android_StartLaunchActivity() => OnUiThread(activity => Call(Service, "startLaunchActivity", activity));
}
