namespace Content.Panels;

/// <summary>Small panels before a trip.</summary>
static class TripQuestions
{
    public static void Start(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<QiPaoTipsUi>();

        var net = Question(panel, "net", "撒网捕捞", out view.NetGroup, out view.NetCloseButton);
        net.Text("网里会有什么呢？撒一网看看吧！", 120, 150, 520, 130, 42).Wrapped();
        var nets = net.Line(120, 26, 520, 60);
        view.NetCountText = nets.Group(0, 0, 170, 60).DarkChip("2/2", 0, 0, 170, 60, 42);
        view.NetRecoverText = nets.FittedText("09:59后恢复", 32).Soft();
        view.CastButton = net.Button(Boxes.Green, "撒网看看", 0, -150, 460, 140, 50);
        view.NetAdButton = net.VideoButton("领一张网", 0, -150, 460, 140, 50);

        var dredge = Question(panel, "", "清淤", out view.DredgeGroup, out view.DredgeCloseButton);
        view.ShovelPicture = dredge.Icon("shovel", -270, 110, 170).Object;
        view.SprayGunPicture = dredge.Icon("spray-gun", -270, 110, 170).Object;
        view.SprayGunPicture.SetActive(false);
        view.DredgeText = dredge.Text("储鱼池里积了淤泥，现在清理吗？", 120, 90, 520, 200, 42).Wrapped();
        var ways = dredge.Line(0, -150, 760, 130, gap: 42);
        view.ManualCleanButton = ways.Button(Boxes.Green, "手动清理", 0, 0, 350, 130, 50);
        view.AutoCleanButton = ways.VideoButton("一键清理", 0, 0, 350, 130);

        var giant = Question(panel, "giant", "巨物", out view.GiantGroup, out view.GiantCloseButton);
        view.GiantText = giant.Text("巨物出现了，现在去捕捞吗？", 120, 90, 520, 200, 42).Wrapped();
        view.GiantStartButton = giant.Button(Boxes.Green, "出发", 0, -150, 460, 140, 60);
    }

    public static void MoreRoom(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<RongLiangTipsUi>();
        var box = Question(panel, "storage-pool", "珍稀仓库", out _, out view.CloseButton);
        view.MessageText = box.Text("珍稀仓库容量不足，是否观看广告拓展容量？", 120, 90, 520, 200, 42).Wrapped();
        view.CloseButton2 = box.Button(Boxes.Honey, "取消", -216, -150, 300, 124, 50);
        view.VideoButton = box.VideoButton("扩容", 170, -150, 400, 140, 50);
    }

    /// <summary>A small panel with the picture of what it is about on the left.</summary>
    static Board Question(Board panel, string icon, string title, out SceneObject group, out Button close)
    {
        var question = panel.Group(0, 0, 900, 640);
        group = question.Object;
        question.PanelBox(title, 0, 0, 900, 640, out close);
        question.Image(Boxes.Sky, -270, 110, 220, 220);
        if (icon != "") question.Icon(icon, -270, 110, 170);
        return question;
    }
}
