namespace Content.Panels;

/// <summary>Small panels with a question before a trip.</summary>
static class TripQuestions
{
    // A picture on the left, the question beside it, and the buttons below.
    const float PictureX = -270, PictureY = 110, TextX = 120, TextWidth = 520, ButtonY = -150;

    /// <summary>
    /// Builds the questions before a net trip, before cleaning the storage pool and before catching a giant. The game shows one of them.
    /// </summary>
    public static void BuildStart(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<QiPaoTipsUi>();

        // net trip: with a net left, or without one
        var net = AddQuestion(panel, "net", "撒网捕捞", out view.NetGroup, out view.NetCloseButton);
        view.NetText = net.Text("海上有1处珍稀鱼出没，撒一网看看吧！", TextX, 150, TextWidth, 130, fontSize: 42).Wrapped();
        var nets = net.Line(TextX, 26, TextWidth, 60);
        view.NetCountText = nets.Group(0, 0, 170, 60).DarkChip("2/2", 0, 0, 170, 60, fontSize: 42);
        view.NetRecoverText = nets.FittedText("09:59后恢复", fontSize: 32).Soft();
        view.CastButton = net.Button(Boxes.Green, "撒网看看", 0, ButtonY, 460, 140, fontSize: 50);
        view.NetAdButton = net.VideoButton("领一张网", 0, ButtonY, 460, 140, fontSize: 50);

        // cleaning the storage pool: with the shovel or the spray gun, and by the player or automatically
        var cleaning = AddQuestion(panel, icon: "", "清淤", out view.DredgeGroup, out view.DredgeCloseButton);
        view.ShovelPicture = cleaning.Icon("shovel", PictureX, PictureY, size: 170).Object;
        view.SprayGunPicture = cleaning.Icon("spray-gun", PictureX, PictureY, size: 170).Object;
        view.SprayGunPicture.SetActive(false);
        view.DredgeText = cleaning.Text("储鱼池里积了淤泥，现在清理吗？", TextX, 90, TextWidth, 200, fontSize: 42).Wrapped();
        var buttons = cleaning.Line(0, ButtonY, 760, 130, gap: 42);
        view.ManualCleanButton = buttons.Button(Boxes.Green, "手动清理", 0, 0, 350, 130, fontSize: 50);
        view.AutoCleanButton = buttons.VideoButton("一键清理", 0, 0, 350, 130);

        // giant
        var giant = AddQuestion(panel, "giant", "巨物", out view.GiantGroup, out view.GiantCloseButton);
        view.GiantText = giant.Text("巨物出现了，现在去捕捞吗？", TextX, 90, TextWidth, 200, fontSize: 42).Wrapped();
        view.GiantStartButton = giant.Button(Boxes.Green, "出发", 0, ButtonY, 460, 140, fontSize: 60);
    }

    /// <summary>Builds the offer of more room for rare fish, for a player whose store is full.</summary>
    public static void BuildMoreRoom(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<RongLiangTipsUi>();
        var box = AddQuestion(panel, "storage-pool", "珍稀仓库", out _, out view.CloseButton);
        view.MessageText = box.Text("珍稀仓库容量不足，是否观看广告拓展容量？", TextX, 90, TextWidth, 200, fontSize: 42).Wrapped();
        view.CloseButton2 = box.Button(Boxes.Honey, "取消", -216, ButtonY, 300, 124, fontSize: 50);
        view.VideoButton = box.VideoButton("扩容", 170, ButtonY, 400, 140, fontSize: 50);
    }

    /// <summary>Adds a small panel with an icon on the left.</summary>
    /// <param name="icon">"": none, the caller adds a picture</param>
    static Board AddQuestion(Board panel, string icon, string title, out SceneObject group, out Button close)
    {
        var question = panel.Group(0, 0, 900, 640);
        group = question.Object;
        question.PanelBox(title, 0, 0, 900, 640, out close);
        question.Image(Boxes.Sky, PictureX, PictureY, 220, 220);
        if (icon != "") question.Icon(icon, PictureX, PictureY, size: 170);
        return question;
    }
}
