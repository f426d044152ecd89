namespace Content.Panels;

/// <summary>The settings panel of the old quarter, with the device id and the publisher's privacy settings.</summary>
static class OldSettings
{
    const float Width = 700, RowHeight = 150, RowY = 60;

    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<SettingUi>();
        panel.PanelBox("设置", 0, 20, 860, 620, out view.CloseButton);
        panel.Text("设备编号", 0, 190, Width, 60, fontSize: 42);

        // the row with the device id
        var visibleId = AddRow(panel);
        view.DeviceIdText = visibleId.Text("", -50, RowY + 22, Width - 180, 60, fontSize: 36);
        var copyHint = visibleId.On(view.DeviceIdText); // a child of the text, because both are hidden if the device has no id
        copyHint.Text("按住编号，就能复制", -50, RowY - 34, Width - 180, 50, fontSize: 32).Soft().Regular();
        view.NoIdMark = visibleId.Text("这台设备还没有编号", -50, RowY, Width - 180, 60, fontSize: 36).Soft().Object;
        view.HideIdButton = visibleId.Button(Boxes.Honey, "藏", 276, RowY + 2, 110, 100);
        view.DeviceIdBox = visibleId.Hidden();

        // the row shown instead while the id is hidden
        var hiddenId = AddRow(panel);
        hiddenId.Text("＊＊＊＊＊＊＊＊", -50, RowY - 6, Width - 180, 60, fontSize: 42).Soft();
        view.ShowIdButton = hiddenId.Button(Boxes.Green, "看", 276, RowY + 2, 110, 100);
        view.IdHiddenMark = hiddenId.Object;

        // shown instead of the button if the game has no publisher
        view.Emblem = panel.Icon("boat", 0, -130, size: 230);
        view.Emblem.Colour = Colour.White.WithAlpha(0.35f);
        view.Emblem.Object.SetActive(false);
        view.PrivacyButton = panel.Button(Boxes.Honey, "隐私设置", 0, -130, 380, 124, fontSize: 50);
    }

    static Board AddRow(Board panel) => panel.Box(Boxes.Well, 0, RowY, Width, RowHeight);
}
