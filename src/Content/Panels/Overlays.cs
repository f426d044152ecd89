namespace Content.Panels;

/// <summary>Things that briefly cover everything else: toasts, flying icons and loading screens.</summary>
static class Overlays
{
    public static void BuildToast(SceneObject root)
    {
        var screen = root.Screen(Layers.Toast);
        root.Get<Canvas>()!.TakesTouches = false;
        var view = root.Add<NewTipsUi>();
        view.FadeGroup = root.Add<FadeGroup>();
        var box = screen.Box(Boxes.Toast, 0, 0, 500, 96);
        view.Box = box.Object;
        view.MessageTextCopy = box.Text("当前金钱不足，无法升级建筑", 0, -3, 920, 200, fontSize: 42).Wrapped().Coloured(0x3A1C0A); // the shadow
        view.MessageText = box.Text("当前金钱不足，无法升级建筑", 0, 0, 920, 200, fontSize: 42).Wrapped().Coloured(0xFFF3D2);
        var fit = box.Object.Add<FitText>();
        fit.Text = view.MessageText;
        fit.Padding = new Vector2(60, 16);
        fit.MinSize = new Vector2(240, 96);
    }

    /// <summary>
    /// Builds a hidden icon for each kind of thing that can fly across the screen. The game copies the icon for each flight.
    /// </summary>
    public static void BuildFlyingIcons(SceneObject root)
    {
        var view = root.Add<FlyeffUi>();
        var screen = BuildTouchBlocker(root, Layers.FlyingIcons);
        view.Canvas = root.Get<Canvas>()!; // the game uses it to let touches through
        view.MoneyIcon = AddHiddenIcon("coin");
        view.ExpIcon = AddHiddenIcon("star");
        view.DiaIcon = AddHiddenIcon("gift");
        view.TiliIcon = AddHiddenIcon("super-speed");
        view.SuipianIcon = AddHiddenIcon("puzzle-piece");
        view.NiudanIcon = AddHiddenIcon("ticket");
        view.FishIcon = AddHiddenIcon("fish").Get<Image>()!;

        SceneObject AddHiddenIcon(string icon) => screen.On(screen.Sticker(icon, 0, 0, size: 92)).Hidden();
    }

    public static void BuildLoading(SceneObject root)
    {
        var screen = root.Screen(Layers.Toast);
        root.Add<Image>().Colour = 0x2E6F9E;
        root.Add<LoadingUi>().Label = screen.Text("带上耳机进行游戏效果更佳", 0, 0, 960, 120, fontSize: 42).Coloured(0xFFF3D2);
    }

    public static void BuildNoClick(SceneObject root) => BuildTouchBlocker(root, Layers.Toast);

    /// <summary>Builds a transparent layer that catches all touches.</summary>
    static Board BuildTouchBlocker(SceneObject root, int layer)
    {
        var screen = root.Screen(layer);
        root.Add<Image>().Colour = Colour.Clear;
        return screen;
    }
}
