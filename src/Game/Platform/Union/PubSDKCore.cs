using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Starts the publisher's library.</summary>
public static class PubSDKCore
{
    const string Library = nameof(PubSDKCore);

    /// <summary>Hears the numbers of device, installation, session and user, or why there are none.</summary>
    public static void Init(Action<PhoneRecord> onSuccess, Action<int, string> onFailure)
    {
        PubRealNameService.Init();
        PubAndroidAccount.Init();
        CallStatic("PubComplianceManager", "setNoticeCallback", Callback("PubNoticeCallback"));
        OnUiThread(activity =>
        {
            CallStatic(Library, "setTesselParam", "tesselSDKVersion", "1.0.0");
            CallStatic(Library, "setTesselParam", "tesselEditorVersion", Environment.Version.ToString());
            CallStatic(Library, "init", activity, Callback("PubSdkInitCallback",
                ("onInitSuccess", values => onSuccess((PhoneRecord)values[0]!)),
                ("onInitFailed", values => onFailure((int)values[0]!, (string)values[1]!))));
        });
    }
}
