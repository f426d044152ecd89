namespace Content.Panels;

/// <summary>The radar that counts down to the next giant, on the HUD and in the giant's panel.</summary>
static class GiantRadar
{
    public static SceneObject Add(Board board, float x, float y)
    {
        var tile = board.Box(Boxes.HudTile, x, y, 124, 124);
        var view = tile.Object.Add<WinSuperBigUi>();
        view.Button = tile.AsButton();
        tile.Sticker("radar", x, y + 20, 100);

        var sweep = tile.Group(x, y + 22, 0, 0);
        sweep.Image(Boxes.Tip, x, y + 36, 4, 28).Colour = new Colour(0.6f, 1, 0.8f, 0.8f);
        view.Sweep = sweep.Object;
        view.Icon = tile.Image(PicturePaths.Fish(40001), x + 40, y + 48, 70, 56);

        var scheduled = tile.Group(x, y, 124, 124);
        view.ScheduledGroup = scheduled.Object;
        view.Target = scheduled.Group(x, y + 22, 0, 0).Object;
        var marker = scheduled.Dot(x, y + 58);
        view.Marker = marker.Object;
        view.Pointer = marker.Group(x, y + 58, 0, 0).Object;

        view.CountdownText = Label(tile, "12:35", x, y);
        view.CountdownGroup = view.CountdownText.Object;
        view.IdleGroup = Label(tile, "搜寻中", x, y).Object;
        view.DueGroup = Label(tile, "出现了", x, y).Object;
        var hint = tile.Bubble(x - 200, y, 230, 80, Side.Right);
        hint.Text("巨物来了！", x - 200, y, 220, 70);
        view.DueHint = hint.Object;
        return tile.Object;
    }

    static Text Label(Board tile, string value, float x, float y) =>
        tile.Text(value, x, y - 45, 124, 50, 32).Coloured(Colours.White).Outlined(Colours.Ink, 0.24f);
}
