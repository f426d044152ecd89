namespace Content.Panels;

/// <summary>Over the aquarium: money and the way home above, the store and offers below, the way to the other room at the side.</summary>
static class AquariumHud
{
    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Hud);
        var view = root.Add<ZhanLanGuan_ui>();
        var (top, left, right, bottom) = screen.Group(0, 0, 0, 0).SlidingEdges("exit", 0.267f, out view.Animator);

        view.BackButton = top.HudButton("arrow-left", "", -470, 880, 108);
        view.MoneyText = top.Counter("coin", "128.56万", 0, 884, 316);
        view.ToRoom0Button = left.HudButton("arrow-left", "", -478, 130, 96);
        view.ToRoom1Button = right.HudButton("arrow-right", "", 478, 130, 96);

        view.RareStoreButton = bottom.HudButton("rare-fish", "珍稀仓库", -446, -838, 148);
        view.NewFishCountText = bottom.On(view.RareStoreButton).Badge("1", -384, -776);
        view.NewFishDot = view.NewFishCountText.Object.Parent!;
        Promotion(bottom, view);
        CollectAll(bottom, view);

        var coins = screen.Group(0, 0, 0, 0);
        view.CoinTarget = coins.Group(-128, 886, 92, 92).Object;
        view.CoinTemplate = coins.Sticker("coin", 0, 0, 64).Object;
        view.CoinTemplate.SetActive(false);
    }

    /// <summary>Calls more visitors; while it runs, the button tells how long.</summary>
    static void Promotion(Board bottom, ZhanLanGuan_ui view)
    {
        view.PromotionButton = bottom.HudButton("promotion", "宣传", 446, -838, 148);
        var button = bottom.On(view.PromotionButton);
        view.PromotionIdle = button.Icon("film", 506, -776, 56).Object;
        var running = button.Box(Boxes.ChipDark, 446, -736, 176, 52);
        view.PromotionTimeText = running.Text("05分00秒", 446, -736, 164, 52, 32).Cream();
        view.PromotionActive = running.Object;
    }

    static void CollectAll(Board bottom, ZhanLanGuan_ui view)
    {
        var offer = bottom.Group(0, -820, 520, 240);
        view.CollectAllGroup = offer.Object;
        offer.Box(Boxes.ChipDark, 0, -734, 400, 60);
        view.CollectAllAmountText = offer.Text("12.5万", -110, -734, 160, 60, 36).Cream();
        offer.Icon("arrow-right", 0, -734, 44);
        view.CollectAllTripleText = offer.Text("37.5万", 110, -734, 160, 60, 42).Cream();
        view.CollectAllButton = offer.VideoButton("三倍收取", 0, -836, 460, 130);
    }
}
