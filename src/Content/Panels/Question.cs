namespace Content.Panels;

/// <summary>Panels that ask the player to confirm something, with "no" on the left and "yes" on the right.</summary>
static class Question
{
    /// <summary>Builds a panel for any question. The game fills in the text.</summary>
    public static void Build(SceneObject root)
    {
        var view = root.Add<TipTempUi>();
        var (box, question, noButton) = root.Panel().AddQuestionBox("", textY: 50);
        view.MessageText = question;
        view.NoButton = noButton;
        view.YesButton = box.AddYesButton("确定");
    }

    /// <summary>Builds a panel with several fixed questions. <see cref="XCommonTipsUi"/> shows one of them, by its index.</summary>
    public static void BuildKinds(SceneObject root)
    {
        var view = root.Add<CommonTipsUi>();
        var panel = root.Panel();
        var toVillage = AddQuestion("确定要返回渔村吗？");
        var giveUp = AddQuestion("确定要放弃吗？");
        var moreRoom = AddQuestion("");
        var keepFish = AddQuestion("确定要收下这条珍稀鱼吗？");
        var moreNets = AddQuestion("渔网用完了，看视频补一张？", textY: 85);
        var depart = AddQuestion("准备好出发了吗？");
        view.RareStorageText = moreRoom.Text;
        view.NetCountText = AddNetCount(moreNets.Box);
        view.OkButtons = // in the order in which the questions were added
        [
            toVillage.Box.AddYesButton("返回"),
            giveUp.Box.AddYesButton("放弃"),
            moreRoom.Box.AddVideoYesButton("拓展"),
            keepFish.Box.AddYesButton("收下"),
            moreNets.Box.AddVideoYesButton("补网"),
            depart.Box.AddYesButton("出发"),
        ];
        foreach (var other in view.Groups[1..]) other.SetActive(false);

        // adds a question with everything but its "yes" button
        (Board Box, Text Text) AddQuestion(string question, float textY = 50)
        {
            var group = panel.Layer();
            var (box, text, noButton) = group.AddQuestionBox(question, textY);
            view.Groups = [.. view.Groups, group.Object];
            view.CancelButtons = [.. view.CancelButtons, noButton];
            return (box, text);
        }
    }

    static (Board Box, Text Question, Button No) AddQuestionBox(this Board panel, string question, float textY)
    {
        var box = panel.PanelBox("提示", 0, 0, 860, 470);
        var text = box.Text(question, 0, textY, 740, 150, fontSize: 50).Wrapped();
        var noButton = box.Button(Boxes.Honey, "取消", -190, -115, 320, 124, fontSize: 50);
        return (box, text, noButton);
    }

    static Button AddYesButton(this Board box, string label) => box.Button(Boxes.Green, label, 190, -115, 320, 124, fontSize: 50);

    static Button AddVideoYesButton(this Board box, string label) => box.VideoButton(label, 190, -115, 320, 124, fontSize: 50);

    /// <summary>Adds the number of nets that the player has, below the question.</summary>
    static Text AddNetCount(Board box)
    {
        var line = box.Line(0, -10, 740, 70, gap: 12);
        line.Icon("net", 0, 0, size: 70);
        return line.FittedText("0/2", fontSize: 50);
    }
}
