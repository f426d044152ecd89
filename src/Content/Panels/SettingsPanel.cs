namespace Content.Panels;

/// <summary>Sound, codes and the publisher's pages.</summary>
static class SettingsPanel
{
    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<NewSettingUi>();
        panel.PanelBox("设置", 0, 20, 860, 1000, out view.CloseButton);

        var page = panel.Group(0, 20, 860, 1000);
        view.MainPage = page.Object;
        view.Emblem = page.Icon("boat", 0, -90, 330);
        view.Emblem.Colour = Colour.White.WithAlpha(0.35f);
        view.MusicToggle = SwitchRow(page, "music", "音乐", 340, out view.MusicOnMark, out view.MusicOffMark);
        view.SoundToggle = SwitchRow(page, "sound", "音效", 174, out view.SoundOnMark, out view.SoundOffMark);
        view.RedeemEntryButton = Wide(page, "gift", "兑换码", -191);
        view.LotteryNoticeButton = Wide(page, "ticket", "中奖公示", 191);
        view.LotteryNoticeButton.Object.SetActive(false);
        var pages = page.Group(0, -176, 744, 196);
        view.PublisherPages = pages.Object;
        view.FeedbackButton = Tile(pages, "feedback", "意见反馈", -254);
        view.PrivacyButton = Tile(pages, "privacy", "隐私设置", 0);
        view.ProtocolButton = Tile(pages, "document", "用户协议", 254);
        page.Text($"版本 {XGameConsts.GameVersion}", 0, -330, 500, 50, 32).Soft().Regular();

        Redeem(panel, view);
    }

    /// <summary>The whole row takes the tap.</summary>
    static Toggle SwitchRow(Board page, string icon, string label, float y, out SceneObject on, out SceneObject off)
    {
        var row = page.Box(Boxes.Card, 0, y, 744, 146);
        row.Icon(icon, -292, y + 3, 92);
        row.Text(label, -114, y + 3, 200, 80, 50).Left();
        on = row.Text("开", 130, y + 3, 60, 60, 42).Gain().Object;
        off = row.Text("关", 130, y + 3, 60, 60, 42).Soft().Object;
        return row.SwitchOn(262, y + 3, isOn: true);
    }

    static Button Wide(Board page, string icon, string label, float x)
    {
        var button = page.Button(Boxes.Honey, x, 14, 362, 126);
        var line = button.Face().Line(0, 6, 330, 110, 16);
        line.Icon(icon, 0, 0, 76);
        line.FittedText(label, 42).OnColour();
        return button;
    }

    static Button Tile(Board page, string icon, string label, float x)
    {
        var tile = page.Box(Boxes.Card, x, -176, 236, 196);
        tile.Icon(icon, x, -144, 92);
        tile.Text(label, x, -234, 210, 50);
        return tile.AsButton();
    }

    static void Redeem(Board panel, NewSettingUi view)
    {
        var page = panel.Group(0, 20, 860, 1000);
        view.RedeemPage = page.Object;
        page.Icon("gift", 0, 280, 200);
        page.Text("输入兑换码，领取礼物", 0, 130, 700, 60, 42);
        var field = page.Box(Boxes.Well, 0, 10, 700, 120);
        view.CodeInput = field.Object.Add<TextInput>();
        view.CodeInput.Text = field.Text("", 0, 10, 640, 100, 50);
        view.CodeInput.Hint = field.Text("点这里输入", 0, 10, 640, 100, 42).Soft().Object;
        view.RedeemConfirmButton = page.Button(Boxes.Green, "兑换", 170, -190, 360, 130, 50);
        view.RedeemBackButton = page.Button(Boxes.Honey, "返回", -210, -190, 300, 130, 50);
        page.Hidden();
    }
}
