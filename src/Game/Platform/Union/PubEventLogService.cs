using static Game.Platform.Union.PhoneBridge;

namespace Game.Platform.Union;

/// <summary>The publisher's analytics, which also choose test groups.</summary>
public static class PubEventLogService
{
    const string Library = "EventLog";

    public static void OnEventLog(string label, string parametersJson) =>
        Call(CallStatic("EventLogManager", "getInstance")!, "onEventLog", label, parametersJson);

    public static string GetAbConfig(string key, string defaultValue) => CallStatic(Library, "getAbConfig", key, defaultValue) as string ?? defaultValue;

    /// <summary>Hears whether the test groups changed, and their text.</summary>
    public static void Android_registerTestGroupListener(Action<bool, string> onRemoteTestGroup) => OnUiThread(_ =>
        CallStatic(Library, "registerTestGroupListener", Callback("EventLogTestGroupListener",
            ("onRemoteTestGroup", values => onRemoteTestGroup((bool)values[0]!, (string)values[1]!)))));

    public static void Android_RegisterOaIdListener(Action<string> onOaidLoaded) => OnUiThread(_ =>
        CallStatic(Library, "registerOaIdListener", Callback("EventLogOaidListener", ("onOaidLoaded", values => onOaidLoaded((string)values[0]!)))));
}
