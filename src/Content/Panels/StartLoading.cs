namespace Content.Panels;

/// <summary>The picture in front of the start of the game: a morning at sea, and a bar that fills.</summary>
static class StartLoading
{
    const float BarY = -650, BarWidth = 780;

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Start);
        var view = root.Add<NewLoadingUi>();
        screen.Box(new MorningSea(), 0, 0, Screen.Width, Screen.Height);
        screen.TitleBoard("渔村", 0, 560, 560);
        screen.Sticker("boat", 0, -40, 420).Moving(Motions.Bob);

        view.Fill = screen.Bar(Boxes.BarGreen, 0, BarY, BarWidth, 60);
        view.Fill.Fill = 0;
        view.ValueText = screen.Text("0%", 0, BarY, 300, 60, 42).OnWood();
        view.StateText = screen.Text("", 0, BarY - 70, 1000, 40, 28).Regular().Cream();

        view.UploadButton = screen.HiddenButton(0, 560, 560, 160);
        view.AgeTipsButton = screen.IconButton("privacy", 466, 880, 108);
        BuildAgeTips(screen, view);
    }

    static void BuildAgeTips(Board screen, NewLoadingUi view)
    {
        var shade = screen.Group(0, 0, Screen.Width, Screen.Height);
        shade.Object.Add<Image>().Colour = Colours.Shade;
        var box = shade.PanelBox("适龄提示", 0, 0, 900, 940);
        view.AgeTipsText = box.Text("", 0, -20, 790, 740, 36).Regular().Wrapped();
        view.AgeTipsCloseButton = box.CloseButton(416, 442);
        view.AgeTipsPanel = shade.Object;
        view.AgeTipsPanel.SetActive(false);
    }
}
