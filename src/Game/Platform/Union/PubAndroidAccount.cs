using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The player's account with the publisher. Every login of the run is told to the same handlers.</summary>
public sealed class PubAndroidAccount
{
    readonly object service = GetService();

    /// <summary>Who it is, and how the player logged in.</summary>
    public static Action<PhoneRecord, string>? LoginSuccess { get; set; }

    /// <summary>The error's number and message, and how the player tried.</summary>
    public static Action<int, string, string>? LoginFailure { get; set; }
    public static Action? LoginBoxPop { get; set; }

    internal static void Init() => OnUiThread(_ =>
    {
        var account = GetService();
        Call(account, "setGlobalLoginCallback", Callback("PubGlobalLoginCallback",
            ("onLoginSuccess", values => LoginSuccess?.Invoke((PhoneRecord)values[0]!, (string)values[1]!)),
            ("onLoginFail", values => LoginFailure?.Invoke((int)values[0]!, (string)values[1]!, (string)values[2]!))));
        Call(account, "setGlobalLoginBoxPopCallBack", Callback("PubLoginBoxPopCallBack", ("onLoginBoxPop", _ => LoginBoxPop?.Invoke())));
    });

    static object GetService() => CallStatic("PubAccountManager", "getAccountService")!;

    public bool IsVisitor() => Call(service, "isVisitor") is true;
    public void NormalLogin() => Open("normalLogin");
    public void SwitchAccount() => Open("switchAccount");
    public void VisitorBindAccount() => Open("visitorBindAccount");

    // Nobody waits for the answers to these.
    public void UnbindAccount() => Open("unbindAccount", Callback("PubAccountCallback"));
    public void UpdateNickname() => Open("updateNickname", Callback("PubAccountCallback"));
    public void QueryAccountInfo() => Open("queryAccountInfo", Callback("PubAccountCallback"));
    public void CloseAccount() => Open("closeAccount", Callback("PubAccountCallback"));

    void Open(string method, params object[] others) => OnUiThread(activity => Call(service, method, [activity, .. others]));
}
