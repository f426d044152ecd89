namespace Content.Kit;

/// <summary>Rows, columns and lists, which place their parts by themselves: parts of them need no position.</summary>
public static class Lines
{
    /// <summary>
    /// Parts side by side, together in the middle (align 0.5) or at the left end (0). They become smaller when they have
    /// not enough room.
    /// </summary>
    public static Board Line(this Board board, float x, float y, float width, float height, float gap = 24, float align = 0.5f)
    {
        var room = board.Group(x, y, width, height);
        room.Object.Name = "Line";
        var line = room.Place<Row>("Row", x, y, width, height, gap, new Vector2(0.5f, 0.5f));
        line.Object.Get<Row>()!.FitsWidth = true;
        var shrinking = room.Object.Add<ShrinkingLine>();
        (shrinking.Line, shrinking.Align) = (line.Object.Get<Rect>()!, align);
        return line;
    }

    /// <summary>Parts below each other, from the upper edge on (align 1) or together in the middle (0.5).</summary>
    public static Board Column(this Board board, float x, float y, float width, float height, float gap = 16, float align = 1) =>
        board.Place<Column>("Column", x, y, width, height, gap, new Vector2(0.5f, align));

    /// <summary>Parts in lines, from the upper left corner on.</summary>
    public static Board CardGrid(this Board board, int columns, float x, float y, float width, float height, float gap = 16)
    {
        var grid = board.Place<Grid>("Grid", x, y, width, height, gap, new Vector2(0, 1));
        grid.Object.Get<Grid>()!.Columns = columns;
        return grid;
    }

    /// <summary>Hides what reaches over its edges.</summary>
    public static Board Window(this Board board, float x, float y, float width, float height, float corner)
    {
        var window = board.Group(x, y, width, height);
        window.Object.Add<Mask>().Radius = corner;
        return window;
    }

    /// <summary>A text that is as wide as its letters, so that its neighbours keep close.</summary>
    public static Text FittedText(this Board line, string value, int size)
    {
        var text = line.Text(value, 0, 0, size, size, size);
        text.Object.Add<FitText>().Text = text;
        return text;
    }

    /// <summary>A column that scrolls. Its rows go below <see cref="ScrollView.Content"/>.</summary>
    public static ScrollView List(this Board board, float x, float y, float width, float height, float gap = 16) =>
        board.Scroll(x, y, width, height).With<Column>(gap, new Vector2(0.5f, 1));

    /// <summary>Cards side by side that scroll.</summary>
    public static ScrollView Reel(this Board board, float x, float y, float width, float height, float gap = 16)
    {
        const float overhang = 8; // of the buttons at the corners of cards
        var scroll = board.Scroll(x, y, width + 2 * overhang, height);
        scroll.IsHorizontal = true;
        scroll.With<Row>(gap, new Vector2(0, 0.5f)).Content.Object.Get<Row>()!.Padding = new(overhang, 0);
        return scroll;
    }

    /// <summary>Cards in lines that scroll.</summary>
    public static ScrollView CardList(this Board board, int columns, float x, float y, float width, float height, float gap = 16)
    {
        var scroll = board.Scroll(x, y, width, height).With<Grid>(gap, new Vector2(0, 1));
        scroll.Content.Object.Get<Grid>()!.Columns = columns;
        return scroll;
    }

    /// <summary>Cards in lines that scroll, as many as one likes. The game says what each of them shows.</summary>
    public static RecyclingList LongCardList(this Board board, int columns, Vector2 cell, float x, float y, float width, float height, float gap = 16)
    {
        var list = board.Scroll(x, y, width, height).Object.Add<RecyclingList>();
        (list.Columns, list.CellSize, list.Gap) = (columns, cell, new Vector2(gap));
        return list;
    }

    static ScrollView Scroll(this Board board, float x, float y, float width, float height)
    {
        const float corner = 26;
        var window = board.Window(x, y, width, height, corner);
        window.Object.Name = "Scroll";
        window.Object.Add<Image>().Colour = Colour.Clear;
        var content = window.Group(x, y, width, height).Object;
        content.Name = "Content";
        var scroll = window.Object.Add<ScrollView>();
        scroll.Content = content.Get<Rect>()!;
        return scroll;
    }

    /// <summary>Places what the content gets, and makes it as large as it needs to be.</summary>
    static ScrollView With<T>(this ScrollView scroll, float gap, Vector2 align) where T : Grid, new()
    {
        var grid = scroll.Content.Object.Add<T>();
        (grid.Gap, grid.Align, grid.FitsWidth, grid.FitsHeight) = (gap, align, scroll.IsHorizontal, !scroll.IsHorizontal);
        return scroll;
    }

    static Board Place<T>(this Board board, string name, float x, float y, float width, float height, float gap, Vector2 align) where T : Grid, new()
    {
        var place = board.Group(x, y, width, height);
        place.Object.Name = name;
        var grid = place.Object.Add<T>();
        (grid.Gap, grid.Align) = (gap, align);
        return place with { Middle = default };
    }
}
