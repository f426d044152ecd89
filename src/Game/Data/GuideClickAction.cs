using System.Text.Json;

namespace Game.Data;

/// <summary>Highlights a button or object until the player presses it. The rest of the screen is dark and cannot be pressed.</summary>
public sealed class GuideClickAction : GuideAction
{
    public string Dir = ""; // position of the tip, see the constants of GuideStep
    public string Key = ""; // name under which a screen has registered the target with XGuide
    public float ClickW; // width of the highlighted area; if ClickW and ClickH are 0, it is as large as the target
    public float ClickH; // height of the highlighted area
    public float TextX; // horizontal offset of the tip from the position that Dir gives
    public float TextY; // vertical offset of the tip
    public string Text = ""; // words of the tip, "" = no tip

    public static new GuideClickAction Read(JsonElement json) => new()
    {
        Dir = json.Text("dir"),
        Key = json.Text("key"),
        ClickW = json.Number("click_w"),
        ClickH = json.Number("click_h"),
        TextX = json.Number("text_x"),
        TextY = json.Number("text_y"),
        Text = json.Text("text"),
    };
}
