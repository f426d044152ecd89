using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Information about the phone, such as its screen resolution.</summary>
public static class PubDeviceInfoService
{
    public static void QueryDevicePrivacyInfo(Action<PhoneRecord> onSuccess, Action<int, string> onFailure) => OnUiThread(_ =>
    {
        var service = CallStatic("PubSDKDevKit", "getDeviceInfoService")!;
        Call(service, "queryDevicePrivacyInfo", ResultCallback("IQueryDevicePrivacyInfoCallback", onSuccess, onFailure));
    });
}
