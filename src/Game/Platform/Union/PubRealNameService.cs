using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>
/// Checks the player's real name and age, and limits the playing time of children. Set the callbacks before <see cref="PubSDKCore.Init"/>.
/// </summary>
public static class PubRealNameService
{
    /// <summary>Called with two values: whether the name is valid, and whether the player is an adult.</summary>
    public static Action<bool, bool>? Success { get; set; }

    /// <summary>Called with an error code and a message.</summary>
    public static Action<int, string>? Failure { get; set; }

    /// <summary>Called after the SDK has told a child that they have played long enough for the day.</summary>
    public static Action? AntiAddiction { get; set; }

    internal static void Init()
    {
        var manager = CallStatic("PubSDKDevKit", "getRealNameManager")!;
        var antiAddictionCallback = Callback("PubAntiAddictionGlobalCallback", ("onTrigger", _ => AntiAddiction?.Invoke()));
        Call(manager, "setAntiAddictionGlobalCallback", antiAddictionCallback);

        var realNameCallback = Callback("PubRealNameCallback", ("onSuccess", HandleSuccess), ("onFail", HandleFailure));
        Call(manager, "setGlobalRealNameAuthCallback", realNameCallback);
    }

    static void HandleSuccess(object?[] values)
    {
        if (Success == null) Log.Info("GlobalRealNameSuccessCallback is null");
        else Success((bool)values[0]!, (bool)values[1]!);
    }

    static void HandleFailure(object?[] values)
    {
        if (Failure == null) Log.Info("GlobalRealNameFailCallback is null");
        else Failure((int)values[0]!, (string)values[1]!);
    }
}
