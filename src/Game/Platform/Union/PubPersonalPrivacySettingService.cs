using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The window in which players decide about their data.</summary>
public static class PubPersonalPrivacySettingService
{
    public static event Action? Shown, Closed;

    public static void OpenPersonalPrivacySettingsWindow() => OnUiThread(_ =>
        Call(CallStatic("PubSDKDevKit", "getPersonalProtectionService")!, "openPersonalPrivacySettingWindow",
            Callback("PubPersonalWindowCallback", ("onShow", _ => Shown?.Invoke()), ("onClose", _ => Closed?.Invoke()))));
}
