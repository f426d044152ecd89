using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>Who plays, and how long a child may. To be set before the library starts.</summary>
public static class PubRealNameService
{
    /// <summary>Whether the name is valid, and whether its bearer is an adult.</summary>
    public static Action<bool, bool>? Success { get; set; }
    public static Action<int, string>? Failure { get; set; }

    /// <summary>The library has told a child that it is enough for today.</summary>
    public static Action? AntiAddiction { get; set; }

    internal static void Init()
    {
        var manager = CallStatic("PubSDKDevKit", "getRealNameManager")!;
        Call(manager, "setAntiAddictionGlobalCallback", Callback("PubAntiAddictionGlobalCallback", ("onTrigger", _ => AntiAddiction?.Invoke())));
        Call(manager, "setGlobalRealNameAuthCallback", Callback("PubRealNameCallback",
            ("onSuccess", values => Run(Success, "GlobalRealNameSuccessCallback", handle => handle((bool)values[0]!, (bool)values[1]!))),
            ("onFail", values => Run(Failure, "GlobalRealNameFailCallback", handle => handle((int)values[0]!, (string)values[1]!)))));
    }

    static void Run<T>(T? handler, string name, Action<T> run) where T : Delegate
    {
        if (handler == null) Log.Info($"{name} is null");
        else run(handler);
    }
}
