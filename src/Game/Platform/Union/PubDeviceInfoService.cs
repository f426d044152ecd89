using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>What the phone tells of itself.</summary>
public static class PubDeviceInfoService
{
    public static void QueryDevicePrivacyInfo(Action<PhoneRecord> onSuccess, Action<int, string> onFailure) => OnUiThread(_ =>
        Call(CallStatic("PubSDKDevKit", "getDeviceInfoService")!, "queryDevicePrivacyInfo", Answer("IQueryDevicePrivacyInfoCallback", onSuccess, onFailure)));
}
