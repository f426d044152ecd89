using System.Text.Json;

namespace Game.Data;

/// <summary>The screen darkens but for one thing, which the player must press.</summary>
public sealed class GuideClickAction : GuideAction
{
    public string Dir = ""; // where the tip stands: at the top, the bottom or the centre
    public string Key = ""; // the name under which a screen registered the thing
    public float ClickW; // size of the bright hole; both 0 = as large as the thing
    public float ClickH;
    public float TextX;
    public float TextY;
    public string Text = ""; // "" = no tip

    public static new GuideClickAction Read(JsonElement json) => new()
    {
        Dir = json.Text("dir"), Key = json.Text("key"), ClickW = json.Number("click_w"), ClickH = json.Number("click_h"),
        TextX = json.Number("text_x"), TextY = json.Number("text_y"), Text = json.Text("text"),
    };
}
