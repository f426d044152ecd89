namespace Content.Panels;

/// <summary>In front of the start of the game: a fisher sets out in the morning, and a bar fills.</summary>
static class StartLoading
{
    const float BarY = -690, BarWidth = 780;

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Start);
        var view = root.Add<NewLoadingUi>();
        SettingOut.Add(screen);
        NameOfTheGame(screen);

        view.Fill = screen.Bar(Boxes.BarGreen, 0, BarY, BarWidth, 60);
        view.Fill.Fill = 0;
        view.ValueText = screen.Text("0%", 0, BarY, 300, 60, 42).OnWood();
        view.StateText = screen.Text("", 0, BarY - 70, 1000, 40, 32).OnWood();

        view.UploadButton = screen.HiddenButton(0, 610, 640, 200);
        view.AgeTipsButton = screen.IconButton("privacy", 466, 880, 108);
        BuildAgeTips(screen, view);
    }

    static void NameOfTheGame(Board screen)
    {
        var plank = screen.Box(Boxes.Title, 0, 610, 640, 200);
        plank.Icon("deco-rope-tie", -240, 606, 240);
        plank.Icon("deco-rope-tie", 240, 606, 240);
        plank.Text("渔村", 0, 620, 400, 200, 108).OnWood();
        screen.Sticker("fish", 300, 520, 190);
    }

    static void BuildAgeTips(Board screen, NewLoadingUi view)
    {
        var shade = screen.Layer();
        shade.Object.Add<Image>().Colour = Colours.Shade;
        var box = shade.PanelBox("适龄提示", 0, 0, 900, 940);
        view.AgeTipsText = box.Text("", 0, -20, 790, 740, 36).Regular().Wrapped();
        view.AgeTipsCloseButton = box.CloseButton(416, 442);
        view.AgeTipsPanel = shade.Object;
        view.AgeTipsPanel.SetActive(false);
    }
}
