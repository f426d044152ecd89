namespace Content.Panels;

/// <summary>What lies over everything for a moment.</summary>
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
        view.MessageTextCopy = box.Text("当前金钱不足，无法升级建筑", 0, -3, 920, 200, 42).Wrapped().Coloured(0x3A1C0A);
        view.MessageText = box.Text("当前金钱不足，无法升级建筑", 0, 0, 920, 200, 42).Wrapped().Coloured(0xFFF3D2);
        var fit = box.Object.Add<FitText>();
        (fit.Text, fit.Padding, fit.MinSize) = (view.MessageText, new Vector2(60, 16), new Vector2(240, 96));
    }

    public static void BuildFlyingIcons(SceneObject root)
    {
        var view = root.Add<FlyeffUi>();
        var screen = CatchTouches(root, Layers.FlyingIcons);
        view.Canvas = root.Get<Canvas>()!;
        view.MoneyIcon = Hidden("coin");
        view.ExpIcon = Hidden("star");
        view.DiaIcon = Hidden("gift");
        view.TiliIcon = Hidden("super-speed");
        view.SuipianIcon = Hidden("puzzle-piece");
        view.NiudanIcon = Hidden("ticket");
        view.FishIcon = Hidden("fish").Get<Image>()!;

        SceneObject Hidden(string icon) => screen.On(screen.Sticker(icon, 0, 0, 92)).Hidden();
    }

    public static void BuildLoading(SceneObject root)
    {
        var screen = root.Screen(Layers.Toast);
        root.Add<Image>().Colour = 0x2E6F9E;
        root.Add<LoadingUi>().Label = screen.Text("带上耳机进行游戏效果更佳", 0, 0, 960, 120, 42).Coloured(0xFFF3D2);
    }

    /// <summary>Cannot be seen, and lets no tap through.</summary>
    public static void BuildNoClick(SceneObject root) => CatchTouches(root, Layers.Toast);

    static Board CatchTouches(SceneObject root, int layer)
    {
        var screen = root.Screen(layer);
        root.Add<Image>().Colour = Colour.Clear;
        return screen;
    }
}
