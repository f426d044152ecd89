namespace Content.Panels;

/// <summary>The radar that looks out for the next giant, on the HUD and in the giant's panel.</summary>
static class GiantRadar
{
    const float Size = 124;

    public static SceneObject Add(Board board, float x, float y)
    {
        var tile = board.Box(Boxes.HudTile, x, y, Size, Size);
        var view = tile.Object.Add<WinSuperBigUi>();
        view.Button = tile.AsButton();
        var middle = y + 20;
        tile.Sticker("radar", x, middle, 100);
        view.Sweep = tile.Icon("deco-sweep", x, middle, 100).Object;

        var scheduled = tile.Group(x, y, Size, Size);
        view.ScheduledGroup = scheduled.Object;
        view.Target = scheduled.Group(x, middle, 0, 0).Object;
        view.Icon = scheduled.Image(PicturePaths.Fish(40001), x + 33, middle + 33, 70, 56);
        view.Marker = view.Icon.Object;

        view.IdleText = Label(tile, "搜寻中", x, y);
        view.IdleGroup = view.IdleText.Object;
        view.CountdownText = Label(tile, "12:35", x, y);
        view.CountdownGroup = view.CountdownText.Object;
        var due = tile.Group(x, y, Size, Size);
        view.DueGroup = due.Object;
        Label(due, "出现了", x, y);
        due.Badge("!", x + 52, y + 52);
        var hint = tile.Bubble(x - 205, y, 230, 80, Side.Right);
        hint.Text("巨物来了！", x - 205, y, 220, 70);
        hint.Playing(Motions.Breathe);
        view.DueHint = hint.Object;
        return tile.Object;
    }

    static Text Label(Board tile, string value, float x, float y) =>
        tile.Text(value, x, y - 45, Size, 50, 32).OnTile();
}
