using System.Text.Json;

namespace Game.Data;

/// <summary>Keeps the player's hands off for a while.</summary>
public sealed class GuideMovieAction : GuideAction
{
    public float Time; // seconds; 0 or less = hands on again
    public int NoTime; // not 0 = hands off until another such action, and go on at once
    public int IsRealtime; // not 0 = the seconds run while the game is paused too

    public static new GuideMovieAction Read(JsonElement json) =>
        new() { Time = json.Number("time"), NoTime = json.Integer("notime"), IsRealtime = json.Integer("is_realtime") };
}
