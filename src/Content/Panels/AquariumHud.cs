namespace Content.Panels;

/// <summary>
/// The HUD of the aquarium. Top: back button and money. Sides: arrows to the other room. Bottom: the store of rare fish, and two offers.
/// </summary>
static class AquariumHud
{
    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Hud);
        var view = root.Add<ZhanLanGuan_ui>();
        var (top, left, right, bottom) = screen.Group(0, 0, 0, 0).AddSlidingEdges("exit", seconds: 0.267f, out view.Animator);

        view.BackButton = top.HudButton("arrow-left", "", -470, 880, size: 108);
        view.MoneyText = top.Counter("coin", "128.56万", 0, 884, width: 316);
        view.CoinTarget = view.MoneyText.CounterIcon();
        view.ToRoom0Button = left.HudButton("arrow-left", "", -478, 130, size: 96);
        view.ToRoom1Button = right.HudButton("arrow-right", "", 478, 130, size: 96);

        view.RareStoreButton = bottom.HudButton("rare-fish", "珍稀仓库", -446, -838, size: 148);
        view.NewFishCountText = bottom.On(view.RareStoreButton).Badge("1", -384, -776);
        view.NewFishDot = view.NewFishCountText.Object.Parent!;
        AddPromotionButton(bottom, view);
        AddCollectAllOffer(bottom, view);

        // the game copies this coin when income flies to the money counter
        var coins = screen.Group(0, 0, 0, 0);
        view.CoinTemplate = coins.Sticker("coin", 0, 0, size: 64).Object;
        view.CoinTemplate.SetActive(false);
    }

    /// <summary>Adds the button for a promotion, which brings more visitors and income for a few minutes.</summary>
    static void AddPromotionButton(Board bottom, ZhanLanGuan_ui view)
    {
        const float x = 446, y = -838, countdownY = y + 102;
        view.PromotionButton = bottom.HudButton("promotion", "宣传", x, y, size: 148);
        var button = bottom.On(view.PromotionButton);
        view.PromotionIdle = button.Icon("film", x + 60, y + 62, size: 56).Object;

        // the remaining time, above the button
        var countdown = button.Box(Boxes.ChipDark, x, countdownY, 176, 52);
        view.PromotionTimeText = countdown.Text("05分00秒", x, countdownY, 164, 52, fontSize: 32).Cream();
        view.PromotionActive = countdown.Object;
    }

    /// <summary>Adds the offer to watch a video and collect three times the money of all rooms.</summary>
    static void AddCollectAllOffer(Board bottom, ZhanLanGuan_ui view)
    {
        const float amountsY = -734;
        var offer = bottom.Group(0, -820, 520, 240);
        view.CollectAllGroup = offer.Object;
        offer.Box(Boxes.ChipDark, 0, amountsY, 400, 60);
        view.CollectAllAmountText = offer.Text("12.5万", -110, amountsY, 160, 60, fontSize: 36).Cream();
        offer.Icon("arrow-right", 0, amountsY, size: 44);
        view.CollectAllTripleText = offer.Text("37.5万", 110, amountsY, 160, 60, fontSize: 42).Cream();
        view.CollectAllButton = offer.VideoButton("三倍收取", 0, -836, 460, 130);
        offer.Playing(Motions.FadeIn);
    }
}
