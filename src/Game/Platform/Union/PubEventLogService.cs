using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The publisher's analytics service, which also chooses the player's test group.</summary>
public static class PubEventLogService
{
    const string Library = "EventLog";

    public static void OnEventLog(string label, string parametersJson) =>
        Call(CallStatic("EventLogManager", "getInstance")!, "onEventLog", label, parametersJson);

    public static string GetAbConfig(string key, string defaultValue) =>
        CallStatic(Library, "getAbConfig", key, defaultValue) as string ?? defaultValue;

    /// <summary>Sets the callback that receives the test group configuration.</summary>
    /// <param name="onRemoteTestGroup">receives whether the configuration has changed, and its text</param>
    public static void Android_registerTestGroupListener(Action<bool, string> onRemoteTestGroup) => OnUiThread(_ =>
    {
        var listener = Callback("EventLogTestGroupListener",
            ("onRemoteTestGroup", values => onRemoteTestGroup((bool)values[0]!, (string)values[1]!)));
        CallStatic(Library, "registerTestGroupListener", listener);
    });

    /// <summary>Sets the callback that receives the phone's advertising id (OAID).</summary>
    public static void Android_RegisterOaIdListener(Action<string> onOaidLoaded) => OnUiThread(_ =>
    {
        var listener = Callback("EventLogOaidListener", ("onOaidLoaded", values => onOaidLoaded((string)values[0]!)));
        CallStatic(Library, "registerOaIdListener", listener);
    });
}
