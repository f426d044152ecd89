namespace Content.Panels;

/// <summary>Where people are hired: above the big poster for masters, below it three letters on a washing line.</summary>
static class HiringPanel
{
    /// <summary>The opening ends so soon after the second half appears.</summary>
    static readonly Clip reveal = new("reveal", 0.2f, (parts, time) => parts[""].LocalScale = new Vector3(0.9f + 0.1f * Ease.OutBack(time)));

    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<ZhaoPinUi>();
        panel.PanelBox("渔村招聘", 0, -14, 1008, 1456, out view.CloseButton);
        Poster(panel, view);
        Letters(panel, view);
    }

    static void Poster(Board panel, ZhaoPinUi view)
    {
        var poster = panel.Box(Boxes.Gold, 0, 286, 908, 700);
        view.RevealSecond = poster.Object;
        view.RevealAnimatorB = poster.Playing(reveal);

        var picture = poster.Window(0, 290, 872, 656, 26);
        picture.Rays(0, 356, 1500);
        picture.Image(PicturePaths.Person(23), -262, 346, 330, 330);
        picture.Image(PicturePaths.Person(30), 262, 346, 330, 330);
        picture.Image(PicturePaths.Person(44), 0, 370, 400, 400);
        poster.Text("高级招聘", -280, 562, 300, 80, 60).Coloured(Colours.White).Outlined(0xA86A10);
        poster.Stars(3, 308, 560, 74);

        var pity = poster.Box(Boxes.GoldBand, 0, 136, 872, 110);
        view.PityGroup = pity.Object;
        pity.Text("再招", -260, 136, 120, 80, 50);
        pity.Image(Boxes.SealPlate, -156, 136, 92, 92);
        view.PityNumber = pity.RedNumber("5", -156, 138);
        pity.Text("次，即可获得<color=#B0541A>尖端人才</color>", 158, 136, 520, 80, 50).Left();

        view.AdCountText = poster.Text("今日剩余:8/8", -280, 24, 280, 60);
        view.AdDrawButton = poster.VideoButton("多招一位", 142, 28, 520, 114, 50);
        view.AdRedDot = poster.Dot(396, 76).Object;
    }

    static void Letters(Board panel, ZhaoPinUi view)
    {
        var letters = panel.Group(0, -412, 908, 600);
        view.RevealFirst = letters.Object;
        view.RevealAnimatorA = letters.Playing(reveal);

        letters.Text("普通招聘", -296, -136, 300, 60, 42).Left();
        view.FreeCountText = letters.Text("今日剩余:3/3", 296, -136, 300, 60).Right().Soft();
        letters.Rope(0, -216, 930);
        view.FreeDrawButton1 = Letter(letters, 12, -304, -424, 3);
        view.FreeDrawButton2 = Letter(letters, 16, 0, -434, 0);
        view.FreeDrawButton3 = Letter(letters, 21, 304, -424, -3);

        var ready = letters.Group(0, -544, 908, 92);
        view.FreeReadyMark = ready.Object;
        ready.Plate("免费", -298, -544, 230, 92).Turned(3);
        ready.Plate("免费", 0, -554, 230, 92);
        ready.Plate("免费", 298, -544, 230, 92).Turned(-3);

        var wait = letters.Group(0, -544, 560, 92);
        wait.Image(Boxes.ChipDark, 0, -544, 560, 92);
        wait.Icon("clock", -120, -544, 64);
        view.FreeCountdownText = wait.Text("00:59", 30, -544, 240, 80, 50).Cream();
        view.FreeWaitGroup = wait.Hidden();

        view.FreeSoldOutMark = letters.Seal("明日再来", 0, -420, 110).Object;
        view.FreeSoldOutMark.SetActive(false);
        view.FreeRedDot = letters.Dot(132, -254).Object;
    }

    /// <summary>Somebody yet unknown, hanging on the line.</summary>
    static Button Letter(Board letters, int card, float x, float y, float turn)
    {
        var letter = letters.Box(Boxes.Paper, x, y, 280, 374);
        letter.Image(Boxes.Well, x, y + 40, 210, 210);
        letter.Image(new Silhouette(PicturePaths.Person(card), 0xC79A63), x, y + 40, 200, 200);
        letter.Text("?", x, y + 36, 200, 200, 108).Coloured(Colours.White).Outlined(0xA8763C);
        letter.Icon("deco-peg", x - 86, y + 182, 80);
        letter.Icon("deco-peg", x + 86, y + 182, 80);
        return letter.AsButton().Turned(turn);
    }
}
