using System.Text.Json;

namespace Game.Data;

public abstract class GuideAction
{
    public string Type = "";
    public string Where = ""; // the condition for which the action waits, "" = none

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
