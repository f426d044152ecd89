namespace Content.Panels;

/// <summary>A small board with a question, no on the left and yes on the right.</summary>
static class Question
{
    public static void Build(SceneObject root)
    {
        var view = root.Add<TipTempUi>();
        var box = root.Panel().PanelBox("提示", 0, 0, 860, 470);
        view.MessageText = box.Text("", 0, 60, 740, 150, 50).Wrapped();
        view.NoButton = box.Button(Boxes.Honey, "取消", -190, -115, 320, 124, 50);
        view.YesButton = box.Button(Boxes.Green, "确定", 190, -115, 320, 124, 50);
    }
}
