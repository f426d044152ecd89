using System.Text.Json;

namespace Game.Data;

/// <summary>One action of a tutorial step. The subclasses are the types of actions that the script can have.</summary>
public abstract class GuideAction
{
    public string Type = "";
    public string Where = ""; // condition that the action waits for, "" = none

    /// <summary>Reads an action from the script. If its type is unknown, logs an error and returns null.</summary>
    public static GuideAction? Read(JsonElement json)
    {
        var type = json.Text("type");
        var where = json.Text("where");
        GuideAction? action = type switch
        {
            GuideStep.TextAction => GuideTextAction.Read(json),
            GuideStep.ClickAction => GuideClickAction.Read(json),
            GuideStep.MovieAction => GuideMovieAction.Read(json),
            GuideStep.CommandAction => GuideCommandAction.Read(json),
            _ => null,
        };
        if (action == null)
        {
            Log.Error("unkown guide type : " + type);
            return null;
        }
        action.Type = type;
        action.Where = where;
        return action;
    }
}
