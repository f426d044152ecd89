using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The publisher's window in which players choose how their data may be used.</summary>
public static class PubPersonalPrivacySettingService
{
    public static event Action? Shown, Closed;

    public static void OpenPersonalPrivacySettingsWindow() => OnUiThread(_ =>
    {
        var service = CallStatic("PubSDKDevKit", "getPersonalProtectionService")!;
        var callback = Callback("PubPersonalWindowCallback", ("onShow", _ => Shown?.Invoke()), ("onClose", _ => Closed?.Invoke()));
        Call(service, "openPersonalPrivacySettingWindow", callback);
    });
}
