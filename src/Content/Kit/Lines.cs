namespace Content.Kit;

/// <summary>Rows, columns, grids and scrolling lists. They position their parts themselves, so add each part at 0, 0.</summary>
public static class Lines
{
    // Alignment of the parts in an area that is larger than they need.
    static readonly Vector2 upperLeft = new(0, 1), upperMiddle = new(0.5f, 1), middleLeft = new(0, 0.5f), centre = new(0.5f, 0.5f);

    /// <summary>
    /// Adds a row, filled from left to right. If its parts do not fit into the given width, the whole row is scaled down.
    /// </summary>
    /// <param name="align">0: the parts start at the left edge; 0.5: they are centred</param>
    public static Board Line(this Board board, float x, float y, float width, float height, float gap = 24, float align = 0.5f)
    {
        var area = board.Group(x, y, width, height);
        area.Object.Name = "Line";
        var row = area.LayoutArea<Row>("Row", x, y, width, height, gap, centre);
        row.Object.Get<Row>()!.FitsWidth = true;
        var shrinking = area.Object.Add<ShrinkingLine>();
        shrinking.Line = row.Object.Get<Rect>()!;
        shrinking.Align = align;
        return row;
    }

    /// <summary>Adds a column, filled from top to bottom.</summary>
    /// <param name="align">1: the parts start at the upper edge; 0.5: they are centred</param>
    public static Board Column(this Board board, float x, float y, float width, float height, float gap = 16, float align = 1) =>
        board.LayoutArea<Column>("Column", x, y, width, height, gap, new Vector2(0.5f, align));

    /// <summary>Adds a grid, which is filled row by row from the upper left corner.</summary>
    public static Board CardGrid(this Board board, int columns, float x, float y, float width, float height, float gap = 16)
    {
        var grid = board.LayoutArea<Grid>("Grid", x, y, width, height, gap, upperLeft);
        grid.Object.Get<Grid>()!.Columns = columns;
        return grid;
    }

    /// <summary>Adds an area that clips its parts at its edges. They need their own x and y, as on any other board.</summary>
    /// <param name="corner">radius of the rounded corners</param>
    public static Board Window(this Board board, float x, float y, float width, float height, float corner)
    {
        var window = board.Group(x, y, width, height);
        window.Object.Add<Mask>().Radius = corner;
        return window;
    }

    /// <summary>Adds a text that is exactly as wide as its letters, so that its neighbours in the row stand close to it.</summary>
    public static Text FittedText(this Board line, string value, int fontSize)
    {
        var text = line.Text(value, 0, 0, width: fontSize, height: fontSize, fontSize);
        text.Object.Add<FitText>().Text = text;
        return text;
    }

    /// <summary>Adds a scrolling column. Add its rows to <see cref="ScrollView.Content"/>.</summary>
    public static ScrollView List(this Board board, float x, float y, float width, float height, float gap = 16) =>
        board.ScrollArea(x, y, width, height).WithLayout<Column>(gap, upperMiddle);

    /// <summary>Makes a box only as long as the list in front of it needs. The box must have no parts of its own.</summary>
    /// <param name="minLength">the box always has room for a list of this length</param>
    /// <param name="lists">
    /// more than one if the game shows them in turn. The first one sets the margin between a list and the end of the box
    /// </param>
    /// <param name="cards">cards that the game opens in front of the lists. The box grows to hold them</param>
    public static void ShrinkTo(this Board box, float minLength, ScrollView[] lists, params Rect[] cards)
    {
        var rect = box.Object.Get<Rect>()!;
        var panel = box.Object.Parent!;
        var shrinking = box.Object.Add<ShrinksToList>();
        shrinking.MinLength = minLength;
        shrinking.Lists = lists;
        shrinking.Cards = cards;
        shrinking.Margin = ShrinksToList.LowerEdge(lists[0].Rect, panel) - ShrinksToList.LowerEdge(rect, panel);

        // With its pivot at the upper edge, the box shrinks only from below. The object moves up there, so that the box stays in place.
        rect.Pivot = upperMiddle;
        box.Object.LocalPosition += new Vector3(0, rect.Height / 2, 0);
    }

    /// <summary>Adds a scrolling row of cards.</summary>
    public static ScrollView Reel(this Board board, float x, float y, float width, float height, float gap = 16)
    {
        const float overhang = 8; // small buttons stick out at the corners of the cards
        var scroll = board.ScrollArea(x, y, width + 2 * overhang, height);
        scroll.IsHorizontal = true;
        scroll.WithLayout<Row>(gap, middleLeft);
        scroll.Content.Object.Get<Row>()!.Padding = new(overhang, 0);
        return scroll;
    }

    /// <summary>Adds a scrolling grid of cards.</summary>
    public static ScrollView CardList(this Board board, int columns, float x, float y, float width, float height, float gap = 16)
    {
        var scroll = board.ScrollArea(x, y, width, height).WithLayout<Grid>(gap, upperLeft);
        scroll.Content.Object.Get<Grid>()!.Columns = columns;
        return scroll;
    }

    /// <summary>Adds a scrolling grid for any number of cards. Only the visible cards are created, and the game fills them.</summary>
    public static RecyclingList LongCardList(
        this Board board, int columns, Vector2 cell, float x, float y, float width, float height, float gap = 16)
    {
        var list = board.ScrollArea(x, y, width, height).Object.Add<RecyclingList>();
        list.Columns = columns;
        list.CellSize = cell;
        list.Gap = new Vector2(gap);
        return list;
    }

    static ScrollView ScrollArea(this Board board, float x, float y, float width, float height)
    {
        const float corner = 26;
        var window = board.Window(x, y, width, height, corner);
        window.Object.Name = "Scroll";
        window.Object.Add<Image>().Colour = Colour.Clear; // receives drags that begin between the cards
        var content = window.Group(x, y, width, height).Object;
        content.Name = "Content";
        var scroll = window.Object.Add<ScrollView>();
        scroll.Content = content.Get<Rect>()!;
        return scroll;
    }

    /// <summary>Adds the layout that arranges the content and makes it as long as its parts need.</summary>
    static ScrollView WithLayout<T>(this ScrollView scroll, float gap, Vector2 align) where T : Grid, new()
    {
        var grid = scroll.Content.Object.Add<T>();
        grid.Gap = gap;
        grid.Align = align;
        grid.FitsWidth = scroll.IsHorizontal;
        grid.FitsHeight = !scroll.IsHorizontal;
        return scroll;
    }

    /// <summary>Adds an area whose parts are arranged by a layout.</summary>
    static Board LayoutArea<T>(
        this Board board, string name, float x, float y, float width, float height, float gap, Vector2 align) where T : Grid, new()
    {
        var area = board.Group(x, y, width, height);
        area.Object.Name = name;
        var grid = area.Object.Add<T>();
        grid.Gap = gap;
        grid.Align = align;
        return area with { Middle = default }; // the parts are added at 0, 0 and not at the position of the area
    }
}
