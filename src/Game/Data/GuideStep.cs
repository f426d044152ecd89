using System.Text.Json;

namespace Game.Data;

/// <summary>A step of the tutorial script: actions that run one after another.</summary>
public sealed class GuideStep
{
    public const string TextAction = "text", ClickAction = "click", MovieAction = "movie", CommandAction = "command";
    public const string TipAtTop = "top", TipAtCenter = "center", TipAtBottom = "bottom";

    public int Id;
    public string Name = "";
    public string Desc = "";
    public int NextId; // below 1 = the tutorial ends here

    /// <summary>The actions of the step. Null stands for an action of an unknown type, which stops the tutorial.</summary>
    public readonly List<GuideAction?> Datas = [];

    /// <summary>Closing actions. The next step is saved before they run, so a restart in between skips them.</summary>
    public readonly List<GuideAction?> Ends = [];

    public static GuideStep Read(JsonElement json)
    {
        var step = new GuideStep
        {
            Id = json.Integer("id"),
            Name = json.Text("name"),
            Desc = json.Text("desc"),
            NextId = json.Integer("next_id"),
        };
        step.Datas.AddRange(json.GetProperty("datas").EnumerateArray().Select(GuideAction.Read));
        step.Ends.AddRange(json.GetProperty("ends").EnumerateArray().Select(GuideAction.Read));
        return step;
    }
}
