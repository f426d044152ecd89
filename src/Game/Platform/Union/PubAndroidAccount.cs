using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The player's account with the publisher. The result of every login goes to the static callbacks.</summary>
public sealed class PubAndroidAccount
{
    readonly object service = GetService();

    /// <summary>Called with the user and the login mode, such as "normalLogin".</summary>
    public static Action<PhoneRecord, string>? LoginSuccess { get; set; }

    /// <summary>Called with an error code, a message and the login mode.</summary>
    public static Action<int, string, string>? LoginFailure { get; set; }
    public static Action? LoginBoxPop { get; set; }

    internal static void Init() => OnUiThread(_ =>
    {
        var account = GetService();
        var loginCallback = Callback("PubGlobalLoginCallback",
            ("onLoginSuccess", values => LoginSuccess?.Invoke((PhoneRecord)values[0]!, (string)values[1]!)),
            ("onLoginFail", values => LoginFailure?.Invoke((int)values[0]!, (string)values[1]!, (string)values[2]!)));
        Call(account, "setGlobalLoginCallback", loginCallback);

        var loginBoxCallback = Callback("PubLoginBoxPopCallBack", ("onLoginBoxPop", _ => LoginBoxPop?.Invoke()));
        Call(account, "setGlobalLoginBoxPopCallBack", loginBoxCallback);
    });

    static object GetService() => CallStatic("PubAccountManager", "getAccountService")!;

    public bool IsVisitor() => Call(service, "isVisitor") is true;
    public void NormalLogin() => CallWithActivity("normalLogin");
    public void SwitchAccount() => CallWithActivity("switchAccount");
    public void VisitorBindAccount() => CallWithActivity("visitorBindAccount");

    // The game ignores the replies to these requests.
    public void UnbindAccount() => CallWithActivity("unbindAccount", Callback("PubAccountCallback"));
    public void UpdateNickname() => CallWithActivity("updateNickname", Callback("PubAccountCallback"));
    public void QueryAccountInfo() => CallWithActivity("queryAccountInfo", Callback("PubAccountCallback"));
    public void CloseAccount() => CallWithActivity("closeAccount", Callback("PubAccountCallback"));

    void CallWithActivity(string method, params object[] otherArguments) =>
        OnUiThread(activity => Call(service, method, [activity, .. otherArguments]));
}
