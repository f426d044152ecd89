using System.Text.Json.Nodes;

namespace Game.Platform;

/// <summary>
/// The questions that the game server answers. Each callback gets a code, 0 for success, and the value of the answer.
/// </summary>
public static class EventServerApi
{
    /// <summary>The features that are switched on.</summary>
    public static void GetTurnOnS(string version, Action<int, string[]?> done) =>
        Ask("turnOn/getTurnOnS", new JsonObject { ["version"] = version },
            answer => answer["key_s"]!.AsArray().Select(name => name!.GetValue<string>()).ToArray(), done);

    /// <summary>The days of the festivals that can be moved, by their features.</summary>
    public static void GetActionTime(Action<int, Dictionary<string, EventWindow>?> done) =>
        Ask("action2023Spring/getActionTime", null,
            answer => Festivals.Where(festival => festival.ServerDates != null)
                .ToDictionary(festival => festival.Feature, festival => ReadWindow(answer, festival.ServerDates!)), done);

    /// <summary>Enters the player for the lottery. The server gets the name escaped, and the form escapes it once more.</summary>
    public static void UpdateChouJiangInfo(string uid, string name, string phone, Action<int, bool> done) =>
        Ask("action2023Spring/updateChouJiangInfo",
            new JsonObject { ["uid"] = uid, ["name"] = Uri.EscapeDataString(name), ["phone"] = phone }, _ => true, done);

    /// <summary>The page that names the winners.</summary>
    public static void GetResultUrl(Action<int, string?> done) =>
        Ask("action2023Spring/getResultUrl", null, answer => answer["url"]!.GetValue<string>(), done);

    static EventWindow ReadWindow(JsonObject answer, string prefix)
    {
        return new EventWindow(Read("begin_dt"), Read("end_dt"), Read("disappear_dt"));
        int Read(string name) => answer[prefix + name]!.GetValue<int>();
    }

    static void Ask<T>(string path, JsonObject? request, Func<JsonObject, T> read, Action<int, T?> done) =>
        GameServerRpc.Request(path, request, (answer, _) =>
        {
            T value;
            try
            {
                value = read(answer);
            }
            catch (Exception exception)
            {
                Log.Warning($"The answer to {path} lacks something or has it in another form: {exception.Message}");
                done(GameServerRpc.NoAnswer, default);
                return;
            }
            done(0, value);
        }, (code, _) => done(code, default));
}
