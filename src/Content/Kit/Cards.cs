namespace Content.Kit;

/// <summary>Things that the player owns: people, fish and their attributes.</summary>
public static class Cards
{
    /// <summary>A square frame in the colour of a quality, with a portrait inside it.</summary>
    public static Image Portrait(this Board board, float x, float y, float size, out Image frame)
    {
        frame = board.Image(Boxes.Frames[0], x, y, size, size);
        return board.Image(PicturePaths.Person(1), x, y + 3 * size / 160, size - 28, size - 28);
    }

    /// <summary>What a thing can do: a name on the left, values on the right.</summary>
    public static Board PropertyRow(this SceneObject root, out Image icon, out Text name, out Text value, out Text bonus)
    {
        var row = root.Row(Boxes.Chip, 544, 64);
        icon = row.Icon("attr-people", -231, 0, 52);
        name = row.Text("养殖员工数", -88, 0, 212, 64, 32).Left().Soft();
        value = row.Text("4人", 92, 0, 120, 64).Right();
        bonus = row.Text("+1人", 204, 0, 100, 64, 32).Right().Gain();
        return row;
    }

    /// <summary>The ground of a row's template. Its parts are measured from its middle.</summary>
    public static Board Row(this SceneObject root, Box? box, float width, float height)
    {
        root.Add<Rect>().Size = new Vector2(width, height);
        if (box != null) root.Add<Image>().Sprite = box;
        return new Board(root);
    }
}
