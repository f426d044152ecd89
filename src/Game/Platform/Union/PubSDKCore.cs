using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Starts the publisher's SDK.</summary>
public static class PubSDKCore
{
    const string Library = nameof(PubSDKCore);

    /// <summary>Sets the callbacks of the SDK's services, then starts the SDK.</summary>
    /// <param name="onSuccess">receives the ids of the device, the installation, the session and the user</param>
    /// <param name="onFailure">receives an error code and a message</param>
    public static void Init(Action<PhoneRecord> onSuccess, Action<int, string> onFailure)
    {
        PubRealNameService.Init();
        PubAndroidAccount.Init();
        CallStatic("PubComplianceManager", "setNoticeCallback", Callback("PubNoticeCallback"));
        OnUiThread(activity =>
        {
            CallStatic(Library, "setTesselParam", "tesselSDKVersion", "1.0.0");
            CallStatic(Library, "setTesselParam", "tesselEditorVersion", Environment.Version.ToString());
            var initCallback = Callback("PubSdkInitCallback",
                ("onInitSuccess", values => onSuccess((PhoneRecord)values[0]!)),
                ("onInitFailed", values => onFailure((int)values[0]!, (string)values[1]!)));
            CallStatic(Library, "init", activity, initCallback);
        });
    }
}
