using System.Text.Json;

namespace Game.Data;

/// <summary>Shows a villager who speaks to the player, one text after another.</summary>
public sealed class GuideTextAction : GuideAction
{
    public string Icon = ""; // picture of the villager
    public string Name = "";
    public readonly List<string> Texts = [];

    public static new GuideTextAction Read(JsonElement json)
    {
        var action = new GuideTextAction { Icon = json.Text("icon"), Name = json.Text("name") };
        action.Texts.AddRange(json.GetProperty("texts").EnumerateArray().Select(line => line.AsText()));
        return action;
    }
}
