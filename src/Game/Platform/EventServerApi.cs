using System.Text.Json.Nodes;

namespace Game.Platform;

/// <summary>
/// The requests that the game server understands. Each callback receives a result code (0: success) and the value from the reply, which is
/// null or false after a failure.
/// </summary>
public static class EventServerApi
{
    /// <summary>Gets the names of the features that are switched on for a version of the game.</summary>
    public static void GetTurnOnS(string version, Action<int, string[]?> done) =>
        Ask("turnOn/getTurnOnS", new JsonObject { ["version"] = version }, ReadFeatures, done);

    /// <summary>
    /// Gets the dates of the festivals that the server can reschedule, keyed by the name of the feature that switches each one on.
    /// </summary>
    public static void GetActionTime(Action<int, Dictionary<string, EventDates>?> done) =>
        Ask("action2023Spring/getActionTime", null, ReadFestivalDates, done);

    /// <summary>Enters the player for the lottery.</summary>
    public static void UpdateChouJiangInfo(string uid, string name, string phone, Action<int, bool> done)
    {
        // The server expects a name that is still escaped after the request has been decoded, so it is escaped twice.
        var request = new JsonObject { ["uid"] = uid, ["name"] = Uri.EscapeDataString(name), ["phone"] = phone };
        Ask("action2023Spring/updateChouJiangInfo", request, _ => true, done);
    }

    /// <summary>Gets the address of the web page that lists the lottery winners.</summary>
    public static void GetResultUrl(Action<int, string?> done) =>
        Ask("action2023Spring/getResultUrl", null, answer => answer["url"]!.GetValue<string>(), done);

    static string[] ReadFeatures(JsonObject answer) =>
        answer["key_s"]!.AsArray().Select(name => name!.GetValue<string>()).ToArray();

    static Dictionary<string, EventDates> ReadFestivalDates(JsonObject answer) => Festivals
        .Where(festival => festival.ServerDatePrefix != null)
        .ToDictionary(festival => festival.Feature, festival => ReadDates(answer, festival.ServerDatePrefix!));

    /// <summary>Reads the dates of one festival.</summary>
    /// <param name="prefix">prefix of the festival's date fields, such as "2023laodong_"</param>
    static EventDates ReadDates(JsonObject answer, string prefix)
    {
        return new EventDates(ReadDate("begin_dt"), ReadDate("end_dt"), ReadDate("disappear_dt"));

        int ReadDate(string name) => answer[prefix + name]!.GetValue<int>();
    }

    /// <summary>
    /// Sends a request and reads the value from the reply. An unreadable reply is reported as <see cref="GameServerRpc.NoAnswer"/>.
    /// </summary>
    static void Ask<T>(string path, JsonObject? request, Func<JsonObject, T> read, Action<int, T?> done)
    {
        GameServerRpc.Request(path, request, onOk: (answer, _) => ReadAnswer(answer), onFail: (code, _) => done(code, default));

        void ReadAnswer(JsonObject answer)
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
            done(0, value); // not in the try block, which must not catch errors of the callback
        }
    }
}
