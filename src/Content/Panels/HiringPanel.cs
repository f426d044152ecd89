namespace Content.Panels;

/// <summary>
/// The panel for hiring employees. A poster offers better ones for watching a video, and three letters below it offer others for free.
/// </summary>
static class HiringPanel
{
    /// <summary>
    /// Makes one half of the panel pop up. It must take less than 0.233 seconds, because <see cref="XZhaoPinUi"/> stops the animation after
    /// that time.
    /// </summary>
    static readonly Clip reveal = new("reveal", 0.2f, (parts, progress) =>
        parts.Whole().LocalScale = new Vector3(0.9f + 0.1f * Ease.OutBack(progress)));

    public static void Build(SceneObject root)
    {
        var panel = root.Panel();
        var view = root.Add<ZhaoPinUi>();
        panel.PanelBox("渔村招聘", 0, -14, 1008, 1456, out view.CloseButton);
        AddPoster(panel, view);
        AddLetters(panel, view);
    }

    /// <summary>Adds the upper half: a poster with three employees, and the button to hire one by watching a video.</summary>
    static void AddPoster(Board panel, ZhaoPinUi view)
    {
        var poster = panel.Box(Boxes.Gold, 0, 286, 908, 700);
        view.RevealSecond = poster.Object;
        view.RevealAnimatorB = poster.Playing(reveal);

        // three employees in front of rays
        var picture = poster.Window(0, 290, 872, 656, corner: 26);
        picture.Rays(0, 356, size: 1500);
        picture.Image(PicturePaths.Person(23), -262, 346, 330, 330);
        picture.Image(PicturePaths.Person(30), 262, 346, 330, 330);
        picture.Image(PicturePaths.Person(44), 0, 370, 400, 400);
        poster.Text("高级招聘", -280, 562, 300, 80, fontSize: 60).Coloured(Colours.White).Outlined(0xA86A10);
        poster.Stars(count: 3, 308, 560, size: 74);

        // the number of hires left until one of the best employees is guaranteed
        const float pityY = 136;
        var pity = poster.Box(Boxes.GoldBand, 0, pityY, 872, 110);
        view.PityGroup = pity.Object;
        pity.Text("再招", -260, pityY, 120, 80, fontSize: 50);
        pity.Image(Boxes.SealPlate, -156, pityY, 92, 92);
        view.PityNumber = pity.RedNumber("5", -156, pityY + 2);
        pity.Text("次，即可获得<color=#B0541A>尖端人才</color>", 158, pityY, 520, 80, fontSize: 50).Left();

        // the offer, with the number of videos left today
        view.AdCountText = poster.Text("今日剩余:8/8", -280, 24, 280, 60);
        view.AdDrawButton = poster.VideoButton("多招一位", 142, 28, 520, 114, fontSize: 50);
        view.AdRedDot = poster.Dot(396, 76).Object;
    }

    /// <summary>
    /// Adds the lower half: three letters pegged to a line, and marks on them that show whether a free hire is available.
    /// </summary>
    static void AddLetters(Board panel, ZhaoPinUi view)
    {
        var letters = panel.Group(0, -412, 908, 600);
        view.RevealFirst = letters.Object;
        view.RevealAnimatorA = letters.Playing(reveal);

        letters.Text("普通招聘", -296, -136, 300, 60, fontSize: 42).Left();
        view.FreeCountText = letters.Text("今日剩余:3/3", 296, -136, 300, 60).Right().Soft();
        letters.Rope(0, -216, width: 930);
        view.FreeDrawButton1 = AddLetter(letters, employeeCard: 12, -304, -424, degrees: 3);
        view.FreeDrawButton2 = AddLetter(letters, employeeCard: 16, 0, -434, degrees: 0);
        view.FreeDrawButton3 = AddLetter(letters, employeeCard: 21, 304, -424, degrees: -3);

        // the game shows one of these: a hire is free, the time until the next free one, or none left today
        const float markY = -544;
        var ready = letters.Group(0, markY, 908, 92);
        view.FreeReadyMark = ready.Object;
        ready.ButtonPicture("免费", -298, markY, 230, 92).Turned(3);
        ready.ButtonPicture("免费", 0, markY - 10, 230, 92);
        ready.ButtonPicture("免费", 298, markY, 230, 92).Turned(-3);

        var wait = letters.Group(0, markY, 560, 92);
        wait.Image(Boxes.ChipDark, 0, markY, 560, 92);
        wait.Icon("clock", -120, markY, size: 64);
        view.FreeCountdownText = wait.Text("00:59", 30, markY, 240, 80, fontSize: 50).Cream();
        view.FreeWaitGroup = wait.Hidden();

        view.FreeSoldOutMark = letters.Seal("明日再来", 0, -420, size: 110).Object;
        view.FreeSoldOutMark.SetActive(false);
        view.FreeRedDot = letters.Dot(132, -254).Object;
    }

    /// <summary>Adds the button for a free hire: a letter pegged to the line, with the silhouette of an employee.</summary>
    /// <param name="employeeCard">number of the card of the employee whose silhouette is shown</param>
    static Button AddLetter(Board letters, int employeeCard, float x, float y, float degrees)
    {
        var letter = letters.Box(Boxes.Paper, x, y, 280, 374);
        letter.Image(Boxes.Well, x, y + 40, 210, 210);
        letter.Image(new Silhouette(PicturePaths.Person(employeeCard), 0xC79A63), x, y + 40, 200, 200);
        letter.Text("?", x, y + 36, 200, 200, fontSize: 108).Coloured(Colours.White).Outlined(0xA8763C);
        letter.Icon("deco-peg", x - 86, y + 182, size: 80);
        letter.Icon("deco-peg", x + 86, y + 182, size: 80);
        return letter.AsButton().Turned(degrees);
    }
}
