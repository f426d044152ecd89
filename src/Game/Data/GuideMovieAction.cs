using System.Text.Json;

namespace Game.Data;

/// <summary>Blocks the player's input while there is something to watch, or allows it again.</summary>
public sealed class GuideMovieAction : GuideAction
{
    public float Time; // how long input is blocked, in seconds; 0 or less = allow input immediately
    public int NoTime; // not 0 = ignore Time and block input until another GuideMovieAction, while the script continues
    public int IsRealtime; // not 0 = Time also runs while the game is paused

    public static new GuideMovieAction Read(JsonElement json) =>
        new() { Time = json.Number("time"), NoTime = json.Integer("notime"), IsRealtime = json.Integer("is_realtime") };
}
