namespace Content.Panels;

/// <summary>The settings of the old quarter.</summary>
static class OldSettings
{
    const float Width = 700, RowHeight = 150, RowY = 60;

    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<SettingUi>();
        panel.PanelBox("设置", 0, 20, 860, 620, out view.CloseButton);
        panel.Text("设备编号", 0, 190, Width, 60, 42);

        var number = Row(panel);
        view.DeviceIdText = number.Text("", -50, RowY + 22, Width - 180, 60, 36);
        number.On(view.DeviceIdText).Text("按住编号，就能复制", -50, RowY - 34, Width - 180, 50, 32).Soft().Regular();
        view.NoIdMark = number.Text("这台设备还没有编号", -50, RowY, Width - 180, 60, 36).Soft().Object;
        view.HideIdButton = number.Button(Boxes.Honey, "藏", 276, RowY + 2, 110, 100);
        view.DeviceIdBox = number.Hidden();

        var dots = Row(panel);
        dots.Text("＊＊＊＊＊＊＊＊", -50, RowY - 6, Width - 180, 60, 42).Soft();
        view.ShowIdButton = dots.Button(Boxes.Green, "看", 276, RowY + 2, 110, 100);
        view.IdHiddenMark = dots.Object;

        view.Emblem = panel.Icon("boat", 0, -130, 230);
        view.Emblem.Colour = Colour.White.WithAlpha(0.35f);
        view.Emblem.Object.SetActive(false);
        view.PrivacyButton = panel.Button(Boxes.Honey, "隐私设置", 0, -130, 380, 124, 50);
    }

    static Board Row(Board panel) => panel.Box(Boxes.Well, 0, RowY, Width, RowHeight);
}
