using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Redeem codes, which players can exchange for gifts.</summary>
public static class PubRedemptionService
{
    /// <summary>Asks what a code is worth, without using it up.</summary>
    public static void InquireRedeemCode(string code, Action<string> onSuccess, Action<int, string> onFailure) =>
        Send("inquireRedeemCode", code, "PubRedemptionCodeInquireCallback", onSuccess, onFailure);

    /// <summary>Redeems a code, which uses it up.</summary>
    public static void ConfirmRedeemCode(string code, Action<string> onSuccess, Action<int, string> onFailure) =>
        Send("confirmRedeemCode", code, "PubRedemptionCodeConfirmCallback", onSuccess, onFailure);

    static void Send(string method, string code, string callbackType, Action<string> onSuccess, Action<int, string> onFailure)
    {
        OnUiThread(_ =>
        {
            var service = CallStatic("PubAccountManager", "getRedemptionService")!;
            Call(service, method, code, ResultCallback(callbackType, onSuccess, onFailure));
        });
    }
}
