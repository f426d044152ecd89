using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Codes for presents.</summary>
public static class PubRedemptionService
{
    /// <summary>Tells what a code would bring.</summary>
    public static void InquireRedeemCode(string code, Action<string> onSuccess, Action<int, string> onFailure) =>
        Ask("inquireRedeemCode", code, "PubRedemptionCodeInquireCallback", onSuccess, onFailure);

    /// <summary>Uses the code up.</summary>
    public static void ConfirmRedeemCode(string code, Action<string> onSuccess, Action<int, string> onFailure) =>
        Ask("confirmRedeemCode", code, "PubRedemptionCodeConfirmCallback", onSuccess, onFailure);

    static void Ask(string method, string code, string callback, Action<string> onSuccess, Action<int, string> onFailure) => OnUiThread(_ =>
        Call(CallStatic("PubAccountManager", "getRedemptionService")!, method, code, Answer(callback, onSuccess, onFailure)));
}
