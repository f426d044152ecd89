namespace Content.Panels;

/// <summary>The settings panel: music and sound, redeem codes, and the publisher's pages.</summary>
static class SettingsPanel
{
    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<NewSettingUi>();
        panel.PanelBox("设置", 0, 20, 860, 1000, out view.CloseButton);

        var page = panel.Group(0, 20, 860, 1000);
        view.MainPage = page.Object;
        view.Emblem = page.Icon("boat", 0, -90, size: 330); // replaces the publisher's pages if the game has no publisher
        view.Emblem.Colour = Colour.White.WithAlpha(0.35f);
        view.MusicToggle = AddSwitchRow(page, "music", "音乐", y: 340, out view.MusicOnMark, out view.MusicOffMark);
        view.SoundToggle = AddSwitchRow(page, "sound", "音效", y: 174, out view.SoundOnMark, out view.SoundOffMark);
        view.RedeemEntryButton = AddWideButton(page, "gift", "兑换码", x: -191);
        view.LotteryNoticeButton = AddWideButton(page, "ticket", "中奖公示", x: 191);
        view.LotteryNoticeButton.Object.SetActive(false); // hidden until the server provides the page with the winners
        var publisherPages = page.Group(0, -176, 744, 196);
        view.PublisherPages = publisherPages.Object;
        view.FeedbackButton = AddTile(publisherPages, "feedback", "意见反馈", x: -254);
        view.PrivacyButton = AddTile(publisherPages, "privacy", "隐私设置", x: 0);
        view.ProtocolButton = AddTile(publisherPages, "document", "用户协议", x: 254);
        page.Text($"版本 {XGameConsts.GameVersion}", 0, -330, 500, 50, fontSize: 32).Soft().Regular();

        AddRedeemPage(panel, view);
    }

    /// <summary>Adds a row with a switch. A tap anywhere on the row flips it.</summary>
    static Toggle AddSwitchRow(Board page, string icon, string label, float y, out SceneObject onMark, out SceneObject offMark)
    {
        var row = page.Box(Boxes.Card, 0, y, 744, 146);
        row.Icon(icon, -292, y + 3, size: 92);
        row.Text(label, -114, y + 3, 200, 80, fontSize: 50).Left();
        onMark = row.Text("开", 130, y + 3, 60, 60, fontSize: 42).Gain().Object;
        offMark = row.Text("关", 130, y + 3, 60, 60, fontSize: 42).Soft().Object;
        return row.Switch(262, y + 3, isOn: true);
    }

    static Button AddWideButton(Board page, string icon, string label, float x)
    {
        var button = page.Button(Boxes.Honey, x, 14, 362, 126);
        var line = button.Face().Line(0, 6, 330, 110, gap: 16);
        line.Icon(icon, 0, 0, size: 76);
        line.FittedText(label, fontSize: 42).OnColour();
        return button;
    }

    static Button AddTile(Board page, string icon, string label, float x)
    {
        var tile = page.Box(Boxes.Card, x, -176, 236, 196);
        tile.Icon(icon, x, -144, size: 92);
        tile.Text(label, x, -234, 210, 50);
        return tile.AsButton();
    }

    /// <summary>Adds the page on which the player enters a redeem code.</summary>
    static void AddRedeemPage(Board panel, NewSettingUi view)
    {
        var page = panel.Group(0, 20, 860, 1000);
        view.RedeemPage = page.Object;
        page.Icon("gift", 0, 280, size: 200);
        page.Text("输入兑换码，领取礼物", 0, 130, 700, 60, fontSize: 42);
        var field = page.Box(Boxes.Well, 0, 10, 700, 120);
        view.CodeInput = field.Object.Add<TextInput>();
        view.CodeInput.Text = field.Text("", 0, 10, 640, 100, fontSize: 50);
        view.CodeInput.Hint = field.Text("点这里输入", 0, 10, 640, 100, fontSize: 42).Soft().Object;
        view.RedeemConfirmButton = page.Button(Boxes.Green, "兑换", 170, -190, 360, 130, fontSize: 50);
        view.RedeemBackButton = page.Button(Boxes.Honey, "返回", -210, -190, 300, 130, fontSize: 50);
        page.Hidden();
    }
}
