using System.Text.Json;

namespace Game.Data;

/// <summary>Blocks the player's input while there is something to watch, or allows it again.</summary>
public sealed class GuideMovieAction : GuideAction
{
    public float Time; // seconds for which input is blocked; 0 or less = allow input at once
    public int NoTime; // not 0 = ignore Time, block input until another GuideMovieAction, and go on with the script meanwhile
    public int IsRealtime; // not 0 = Time also runs while the game is paused

    public static new GuideMovieAction Read(JsonElement json) =>
        new() { Time = json.Number("time"), NoTime = json.Integer("notime"), IsRealtime = json.Integer("is_realtime") };
}
