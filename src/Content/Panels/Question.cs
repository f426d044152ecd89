namespace Content.Panels;

/// <summary>Small boards with a question, no on the left and yes on the right.</summary>
static class Question
{
    /// <summary>The game writes the question.</summary>
    public static void Build(SceneObject root)
    {
        var view = root.Add<TipTempUi>();
        var board = root.Panel().Ask("", 50);
        (view.MessageText, view.NoButton) = (board.Question, board.No);
        view.YesButton = board.Box.Yes("确定");
    }

    /// <summary>A question for each kind of confirmation, of which the game shows one.</summary>
    public static void BuildKinds(SceneObject root)
    {
        var view = root.Add<CommonTipsUi>();
        var panel = root.Panel();
        Add("确定要返回渔村吗？", box => box.Yes("返回"));
        Add("确定要放弃吗？", box => box.Yes("放弃"));
        view.RareStorageText = Add("", box => box.VideoYes("拓展"));
        Add("确定要收下这条珍稀鱼吗？", box => box.Yes("收下"));
        Add("渔网用完了，看视频补一张？", box =>
        {
            var nets = box.Line(0, -10, 740, 70, 12);
            nets.Icon("net", 0, 0, 70);
            view.NetCountText = nets.FittedText("0/2", 50);
            return box.VideoYes("补网");
        }, y: 85);
        Add("准备好出发了吗？", box => box.Yes("出发"));
        foreach (var other in view.Groups[1..]) other.SetActive(false);

        Text Add(string question, Func<Board, Button> addYes, float y = 50)
        {
            var group = panel.Layer();
            var board = group.Ask(question, y);
            view.Groups = [.. view.Groups, group.Object];
            view.OkButtons = [.. view.OkButtons, addYes(board.Box)];
            view.CancelButtons = [.. view.CancelButtons, board.No];
            return board.Question;
        }
    }

    static (Board Box, Text Question, Button No) Ask(this Board panel, string question, float y)
    {
        var box = panel.PanelBox("提示", 0, 0, 860, 470);
        return (box, box.Text(question, 0, y, 740, 150, 50).Wrapped(), box.Button(Boxes.Honey, "取消", -190, -115, 320, 124, 50));
    }

    static Button Yes(this Board box, string label) => box.Button(Boxes.Green, label, 190, -115, 320, 124, 50);

    static Button VideoYes(this Board box, string label) => box.VideoButton(label, 190, -115, 320, 124, 50);
}
