namespace Content.Kit;

/// <summary>
/// An object of the interface, with methods that add parts to it. The x and y of a part are its middle, in canvas units from the centre of
/// the screen, however deeply the part is nested. So this text lies in the middle of its card:
/// <code>
/// var card = panel.Box(Boxes.Card, 0, 300, 900, 150);
/// card.Text("奖励", 0, 300, 400, 50);
/// </code>
/// In the template of a row, x and y are measured from the middle of the row.
/// </summary>
/// <param name="Middle">the middle of this object, measured in the same way</param>
public readonly record struct Board(SceneObject Object, Vector2 Middle = default)
{
    /// <summary>Adds an empty rectangle, to which other parts can be added.</summary>
    public Board Group(float x, float y, float width, float height)
    {
        var part = new SceneObject("Group", Object) { LocalPosition = new Vector3(x - Middle.X, y - Middle.Y, 0) };
        part.Add<Rect>().Size = new Vector2(width, height);
        return new Board(part, new Vector2(x, y));
    }

    /// <summary>Adds an empty rectangle as large as the screen, for parts that are shown and hidden together.</summary>
    public Board Layer() => Group(0, 0, Screen.Width, Screen.Height);

    /// <summary>Adds a background that other parts can be added to. It blocks taps on anything behind it.</summary>
    public Board Box(Sprite sprite, float x, float y, float width, float height)
    {
        var board = Group(x, y, width, height);
        board.Object.Name = "Box";
        board.Object.Add<Image>().Sprite = sprite;
        return board;
    }

    /// <summary>Adds a picture that does not block taps.</summary>
    public Image Image(Sprite sprite, float x, float y, float width, float height)
    {
        var image = Group(x, y, width, height).Object.Add<Image>();
        image.Object.Name = "Image";
        image.Sprite = sprite;
        image.CatchesPointer = false;
        return image;
    }

    public Image Icon(string name, float x, float y, float size) => Image(PicturePaths.Icon(name), x, y, size, size);

    /// <summary>Adds an icon with a paper rim and a shadow, so that it stands out against the world.</summary>
    public Image Sticker(string icon, float x, float y, float size) => Image(PicturePaths.Sticker(icon), x, y, size, size);

    /// <summary>Adds a line of text: bold, brown and centred. Change its look with the methods of <see cref="TextStyles"/>.</summary>
    public Text Text(string value, float x, float y, float width, float height, int fontSize = 36)
    {
        var text = Group(x, y, width, height).Object.Add<Text>();
        text.Object.Name = "Text";
        text.Value = value;
        text.FontSize = fontSize;
        text.Colour = Colours.Brown;
        text.Shrinks = true;
        return text;
    }

    /// <summary>Hides the board until the game shows it, and returns its object.</summary>
    public SceneObject Hidden()
    {
        Object.SetActive(false);
        return Object;
    }

    /// <summary>Returns a board for adding parts to a widget, which must be a direct child of this board.</summary>
    public Board On(Widget widget)
    {
        var position = widget.Object.LocalPosition;
        return new Board(widget.Object, Middle + new Vector2(position.X, position.Y));
    }
}
