using System.Text.Json;

namespace Game.Data;

/// <summary>Runs a command of <see cref="GuideCommandRunner"/>, for example moves the camera or unlocks a feature.</summary>
public sealed class GuideCommandAction : GuideAction
{
    public string Cmd = "";
    public string Param = "";

    public static new GuideCommandAction Read(JsonElement json) => new() { Cmd = json.Text("cmd"), Param = json.Text("param") };
}
