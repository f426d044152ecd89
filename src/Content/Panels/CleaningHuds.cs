using Game.Trips.Cleaning;

namespace Content.Panels;

/// <summary>The cleaning of the storage pool: a bar above, a word of help below, and the pool between them.</summary>
static class CleaningHuds
{
    public static void BuildShovel(SceneObject root)
    {
        var screen = root.Screen(Layers.Hud);
        var view = root.Add<ShoveCleanUi>();
        var work = screen.Group(0, 0, Screen.Width, Screen.Height);
        view.PlayGroup = work.Object;
        (view.TouchArea, view.DragArea) = TouchArea(work);
        Progress(work, view, "mud");
        view.PlayTip = Tip(work, "shovel", "往上推，把泥铲走！");
        Frame(screen, view);
    }

    static (XIPoint, XIDrag) TouchArea(Board board)
    {
        var area = board.Group(0, 0, Screen.Width, Screen.Height);
        area.Object.Add<Image>().Colour = Colour.Clear;
        return (area.Object.Add<XIPoint>(), area.Object.Add<XIDrag>());
    }

    static void Progress(Board board, CleaningUi view, string icon)
    {
        const float y = 880, width = 560;
        view.ProgressSlider = board.Gauge(Boxes.BarGreen, 40, y, width, 64);
        view.ProgressFill = view.ProgressSlider.Fill!.Object;
        board.Sticker(icon, 40 - width / 2, y, 110);
        view.ProgressText = board.Text("0%", 40, y, 200, 60, 42).OnWood();
    }

    static SceneObject Tip(Board board, string icon, string text)
    {
        var tip = board.Image(Boxes.Bubble, 0, -868, 760, 116);
        board.On(tip).Icon(icon, -300, -868, 90);
        board.On(tip).Text(text, 50, -868, 560, 100, 46);
        return tip.Object;
    }

    /// <summary>The way out, and the end.</summary>
    static void Frame(Board screen, CleaningUi view)
    {
        view.BackButton = screen.HudButton("arrow-left", "", -470, 880, 108);
        var result = screen.Group(0, 0, Screen.Width, Screen.Height);
        view.ResultButton = result.HiddenButton(0, 0, Screen.Width, Screen.Height);
        result.RayBurst(0, 420, 900).SetActive(true);
        result.TitleBoard("干干净净！", 0, 420);
        result.Text("点一下，回渔村", 0, -820, 700, 90, 50).OnWood();
        view.ResultView = result.Hidden();
    }
}
