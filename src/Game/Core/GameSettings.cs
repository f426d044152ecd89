using System.Text.Json;

namespace Game.Core;

/// <summary>
/// What depends on where the game is installed: "settings.json" in the data folder, written with its defaults and with
/// explanations at the first start.
/// </summary>
public sealed class GameSettings
{
    const string FileName = "settings.json";

    const string Defaults = """
        // Settings of this installation. A line that is missing has its default; without the file it is written anew.
        {
          // The game server, "https://…/". Empty: the game asks nobody.
          "ServerBaseUrl": "",

          // The server that collects reports of errors, "https://…". Empty: no reports.
          "ErrorLogBaseUrl": "",

          // The number of this game with its publisher.
          "AppId": "",

          // The folder that takes backups of the save, "ftps://…/" (encrypted) or "ftp://…/". Empty: no backups.
          "FtpAddress": "",
          "FtpUser": "velmor",
          "FtpPassword": "",

          // Features that are on for everybody, as the game server would answer, for example ["2023新春活动", "免费"].
          "Features": [],

          // Other times for events, as the game server would answer, for example
          // { "2023踏春活动": { "Begin": "2023-03-30T00:00", "End": "2023-04-30T00:00", "Disappear": "2023-04-30T00:00" } }
          "Events": {},

          // Added to the clock: days.hours:minutes:seconds, for example "-1000.00:00:00".
          "ClockOffset": "00:00:00"
        }

        """;

    static readonly JsonSerializerOptions format = new() { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    static GameSettings? current;

    public static GameSettings Current
    {
        get => current ??= Read(Path.Combine(DataFolder.Path, FileName));
        set => current = value;
    }

    public string ServerBaseUrl { get; init; } = "";
    public string ErrorLogBaseUrl { get; init; } = "";
    public string AppId { get; init; } = "";
    public string FtpAddress { get; init; } = "";
    public string FtpUser { get; init; } = "velmor";
    public string FtpPassword { get; init; } = "";
    public string[] Features { get; init; } = [];

    /// <summary>By the name of the event's feature.</summary>
    public Dictionary<string, EventTimes> Events { get; init; } = [];
    public TimeSpan ClockOffset { get; init; }

    internal static GameSettings Read(string file)
    {
        try
        {
            if (!File.Exists(file)) File.WriteAllText(file, Defaults);
            return JsonSerializer.Deserialize<GameSettings>(File.ReadAllText(file), format) ?? new GameSettings();
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings are not used, correct or delete \"{file}\": {exception.Message}");
            return new GameSettings();
        }
    }
}
