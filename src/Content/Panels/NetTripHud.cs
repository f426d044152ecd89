namespace Content.Panels;

/// <summary>
/// The trip with the net: one button to cast, then a bar to keep in balance, then a counter that fills. The sea between them stays free.
/// </summary>
static class NetTripHud
{
    const float BarY = 650, BarWidth = 840, BarHeight = 64;

    static readonly Clip calm = new("idle", 1, (_, _) => { }, Loops: true);

    static readonly Clip shaking = new("Slider_doudong", 0.3f, (parts, time) =>
        parts[""].LocalPosition += new Vector3(14 * (1 - time) * MathF.Sin(time * 24), 0, 0));

    /// <summary>A word that jumps up and is gone.</summary>
    static readonly Clip shout = new("shout", 0.6f, (parts, time) =>
    {
        parts[""].LocalScale = new Vector3(Ease.OutBack(Math.Min(1, time * 4)));
        parts[""].LocalPosition += new Vector3(0, 60 * Ease.OutQuad(time), 0);
        parts[""].Get<FadeGroup>()!.Alpha = Math.Min(1, (1 - time) * 3);
    });

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Hud);
        var view = root.Add<SaWangBuLaoUi>();
        view.TouchArea = screen.TouchArea();
        view.BackButton = screen.HudButton("arrow-left", "", -470, 880, 108);
        Counter(screen, view);
        Fight(screen, view);

        view.CastButton = screen.Button(Boxes.Green, "撒网", 0, -800, 460, 140, 60).Moving(Motions.Breathe);
        var tip = screen.Bubble(0, 560, 700, 130, Side.Down);
        tip.Text("鱼群就在船头，撒网！", 0, 560, 660, 110, 50);
        view.PlayTip = tip.Hidden();

        view.IconLayer = screen.Group(0, 0, 0, 0).Object;
        view.FishIconTemplate = screen.Image(PicturePaths.Fish(10001), 0, 0, 150, 120);
        view.FishIconTemplate.Object.SetActive(false);
        Results(screen, view);
    }

    static void Counter(Board screen, SaWangBuLaoUi view)
    {
        var counter = screen.Box(Boxes.Counter, 0, 884, 340, 76);
        view.CaughtText = counter.Text("x0斤", 34, 884, 240, 76, 42);
        var basket = counter.Sticker("basket", -140, 886, 100);
        view.PulseTarget = view.IconTarget = basket.Object;
    }

    static void Fight(Board screen, SaWangBuLaoUi view)
    {
        var fight = screen.Group(0, BarY, BarWidth, BarHeight);
        view.TimingPanel = fight.Object;
        var bar = fight.Group(0, BarY, BarWidth, BarHeight);
        view.SliderAnimator = bar.Playing(calm, shaking);
        bar.Box(Boxes.BarHud, 0, BarY, BarWidth + 76, BarHeight + 16);
        view.OutOfBandMark = bar.Image(Boxes.BarRed, 0, BarY, BarWidth + 60, BarHeight).Object;

        var slider = bar.Group(0, BarY, BarWidth, BarHeight);
        view.TimingSlider = slider.Object.Add<Slider>();
        view.TimingSlider.Interactable = false;
        view.BandMarker = slider.Image(Boxes.BarGreen, 0, BarY, 336, BarHeight).Rect;
        var fish = slider.Sticker("fish", 0, BarY, 124);
        view.TimingSlider.Handle = fish.Object;

        view.CountdownText = fight.Counter("clock", "10", 0, BarY + 104, 210);
        view.InBandMark = Advice(fight, "稳住！", 0, Colours.White);
        view.TooLowMark = Advice(fight, "快点！", -300, 0xFFC9B8);
        view.TooHighMark = Advice(fight, "别点，等一等！", 260, 0xFFC9B8);
        view.GoodTapEffect = slider.On(fish).StarBurst(0, BarY);
        view.GoodTapMark = Shout(fight, "好！", Colours.Quality[2]);
        view.MissTapMark = Shout(fight, "哎呀！", 0xFF9A86);
        fight.Hidden();

        var hint = screen.Box(Boxes.Bubble, 0, -800, 820, 150);
        hint.Icon("hand", -320, -800, 130).Moving(Motions.Point);
        hint.Text("点一下，鱼往右游。让它留在绿色里！", 70, -800, 600, 130, 42).Wrapped();
        view.HoldHint = hint.Hidden();
        hint.Object.Get<Image>()!.CatchesPointer = false;
    }

    /// <summary>Below the part of the bar that it speaks of.</summary>
    static SceneObject Advice(Board fight, string words, float x, Colour colour) =>
        fight.Text(words, x, BarY - 84, 460, 80, 60).Coloured(colour).Outlined(Colours.Ink).Object;

    static SceneObject Shout(Board board, string word, Colour colour)
    {
        var shouted = board.Group(0, 380, 400, 120);
        shouted.Object.Add<FadeGroup>();
        shouted.Text(word, 0, 380, 400, 120, 84).Coloured(colour).Outlined(Colours.Ink);
        shouted.Playing(shout).HidesAtEnd = true;
        return shouted.Hidden();
    }

    static void Results(Board screen, SaWangBuLaoUi view)
    {
        var banner = screen.Group(0, 560, 0, 0);
        banner.RayBurst(0, 560, 900).SetActive(true);
        banner.TitleBoard("捞到啦！", 0, 560);
        view.CaughtBanner = banner.Hidden();

        view.MissMark = Shout(screen, "鱼跑了！", 0xFF9A86);
        var end = screen.Layer();
        end.PanelBox("空网", 0, 0, 860, 620);
        end.Text("差一点点！鱼群还没游远。", 0, 130, 720, 120, 50).Wrapped();
        view.NewTripButton = end.VideoButton("再撒一网", 0, -30, 520, 150, 60);
        view.AgainButton = end.Button(Boxes.Honey, "回渔村", 0, -195, 360, 124, 50);
        view.EndPanel = end.Hidden();
    }
}
