namespace Content.Panels;

/// <summary>Presents, small stories, and numbers that rise over the world.</summary>
static class Stories
{
    public static void Register()
    {
        PanelTemplates.Add(XGameConsts.UiGameEvent, Story);
        PanelTemplates.Add(XGameConsts.UiEventRole, Bubble);
        PanelTemplates.Add(XGameConsts.UiDropBlood, Number);
        PanelTemplates.Add(XGameConsts.UiSeaBuLao, Haul);
        PanelTemplates.Add(XGameConsts.UiDuiHuanMoney, MoneyPresent);
        PanelTemplates.Add(XGameConsts.UiEggReward, Egg);
    }

    static void Story(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<GameEventUi>();

        var choice = panel.Group(0, 0, 900, 900);
        view.ChoicePage = choice.Object;
        var box = choice.PanelBox("路遇", 0, 0, 900, 900, out view.CloseButton);
        view.EventText = box.Text("", 0, 160, 760, 380, 42).Left().Wrapped();
        view.OptionAButton = box.Button(Boxes.Green, "好啊", 0, -140, 640, 130, 50);
        view.OptionAText = view.OptionAButton.Label();
        view.OptionBButton = box.Button(Boxes.Honey, "下次吧", 0, -300, 640, 130, 50);
        view.OptionBText = view.OptionBButton.Label();

        var result = panel.Group(0, 0, 900, 700);
        view.ResultPage = result.Object;
        var end = result.PanelBox("路遇", 0, 0, 900, 700);
        view.DescText = end.Text("", 0, 80, 760, 340, 42).Wrapped();
        view.ConfirmButton = end.Button(Boxes.Green, "收下", 0, -210, 420, 130, 50);
        result.Hidden();
    }

    static void Bubble(SceneObject root)
    {
        var screen = root.Screen(Layers.Signs);
        var view = root.Add<EventRoleUi>();
        var anchor = screen.Group(0, 0, 0, 0);
        view.Anchor = anchor.Object;
        var bubble = anchor.Bubble(0, 80, 130, 110, Side.Down);
        bubble.Text("！", 0, 80, 110, 100, 60).Coloured(Colours.SealRed);
        view.BubbleButton = bubble.AsButton().Moving(Motions.Breathe);
    }

    static void Number(SceneObject root)
    {
        var screen = root.Screen(Layers.Signs);
        var view = root.Add<DropBloodUi>();
        view.NumText = screen.Text("+128", 0, 0, 500, 90, 60).Coloured(Colours.White).Outlined(Colours.Ink);
        view.Body = view.NumText.Object;
    }

    /// <summary>A fish and its weight.</summary>
    static void Haul(SceneObject root)
    {
        var label = root.Screen(Layers.Signs).Group(0, 0, 0, 0);
        var view = root.Add<SeaBuLaoUi>();
        view.Root = label.Object;
        view.Group = label.Object.Add<FadeGroup>();
        view.FishIcon = label.Icon("fish", -58, 0, 110);
        view.WeightText = label.Text("12斤", 72, 0, 150, 70, 50).Left().Coloured(Colours.White).Outlined(Colours.Ink);
    }

    static void MoneyPresent(SceneObject root)
    {
        var panel = root.Panel(Colours.Feast);
        var view = root.Add<DuihuanMoneyUi>();
        panel.Rays(0, 100, 1900);
        var card = panel.Box(Boxes.Gold, 0, 100, 760, 700);
        view.KindSprites = [new Seal("兑换奖励"), new Seal("感谢评价")];
        view.KindImage = card.Image(view.KindSprites[0], 0, 290, 200, 200).Turned(8);
        view.MoneyText = card.Amount("5万", 0, 40, 680);
        view.OkButton = panel.Button(Boxes.Green, "收下", 0, -440, 460, 140, 60);
    }

    static void Egg(SceneObject root)
    {
        var panel = root.Panel(Colours.Feast);
        var view = root.Add<EggRewardUi>();
        panel.Rays(0, 100, 1900);
        var card = panel.Box(Boxes.Gold, 0, 100, 760, 700);
        card.TitleBoard("恭喜获得", 0, 444);
        var money = card.Group(0, 180, 700, 160);
        view.MoneyGroup = money.Object;
        view.AmountText = money.Amount("5万", 0, 180, 680);
        var skin = card.Group(0, 180, 260, 260);
        skin.Icon("loudspeaker", 0, 180, 240);
        view.SkinGroup = skin.Hidden();
        view.DescText = card.Text("", 0, -80, 660, 220, 42).Wrapped();
        view.ConfirmButton = panel.Button(Boxes.Green, "收下", 0, -440, 460, 140, 60);
    }
}
