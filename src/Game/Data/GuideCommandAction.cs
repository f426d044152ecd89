using System.Text.Json;

namespace Game.Data;

public sealed class GuideCommandAction : GuideAction
{
    public string Cmd = "";
    public string Param = "";

    public static new GuideCommandAction Read(JsonElement json) => new() { Cmd = json.Text("cmd"), Param = json.Text("param") };
}
