namespace Content.Kit;

/// <summary>
/// A part of the interface on which others are put. Rectangles are written as they are seen: middle and size in canvas
/// units, from the middle of the screen (in the template of a row: from the middle of the row), however deep a part lies.
/// </summary>
public readonly record struct Board(SceneObject Object, Vector2 Middle = default)
{
    /// <summary>The room for a part. Everything on a board begins with this.</summary>
    public Board Group(float x, float y, float width, float height)
    {
        var part = new SceneObject("Group", Object) { LocalPosition = new Vector3(x - Middle.X, y - Middle.Y, 0) };
        part.Add<Rect>().Size = new Vector2(width, height);
        return new Board(part, new Vector2(x, y));
    }

    /// <summary>Parts over the whole screen that come and go together.</summary>
    public Board Layer() => Group(0, 0, Screen.Width, Screen.Height);

    /// <summary>A ground on which other parts are put. Taps end on it.</summary>
    public Board Box(Sprite sprite, float x, float y, float width, float height)
    {
        var board = Group(x, y, width, height);
        board.Object.Name = "Box";
        board.Object.Add<Image>().Sprite = sprite;
        return board;
    }

    /// <summary>A picture that lets taps through.</summary>
    public Image Image(Sprite sprite, float x, float y, float width, float height)
    {
        var image = Group(x, y, width, height).Object.Add<Image>();
        image.Object.Name = "Image";
        (image.Sprite, image.CatchesPointer) = (sprite, false);
        return image;
    }

    public Image Icon(string name, float x, float y, float size) => Image(PicturePaths.Icon(name), x, y, size, size);

    public Image Sticker(string icon, float x, float y, float size) => Image(PicturePaths.Sticker(icon), x, y, size, size);

    /// <summary>A bold line in the middle of its rectangle, brown. <see cref="TextStyles"/> makes it another.</summary>
    public Text Text(string value, float x, float y, float width, float height, int size = 36)
    {
        var text = Group(x, y, width, height).Object.Add<Text>();
        text.Object.Name = "Text";
        (text.Value, text.FontSize, text.Colour, text.Shrinks) = (value, size, Colours.Brown, true);
        return text;
    }

    /// <summary>Lies ready until the game shows it.</summary>
    public SceneObject Hidden()
    {
        Object.SetActive(false);
        return Object;
    }

    /// <summary>Puts more parts on a widget that lies on this board.</summary>
    public Board On(Widget widget) => new(widget.Object, Middle + new Vector2(widget.Object.LocalPosition.X, widget.Object.LocalPosition.Y));
}
