namespace Content.Kit;

/// <summary>Rows, columns and lists that place their parts by themselves. Parts put on them need no position.</summary>
public static class Lines
{
    /// <summary>Parts side by side, together in the middle.</summary>
    public static Board Line(this Board board, float x, float y, float width, float height, float gap)
    {
        var line = board.Group(x, y, width, height);
        line.Object.Name = "Line";
        line.Object.Add<Row>().Gap = gap;
        return line with { Middle = default };
    }

    /// <summary>A text that is as wide as its letters, so that its neighbours keep close.</summary>
    public static Text FittedText(this Board line, string value, int size)
    {
        var text = line.Text(value, 0, 0, size, size, size);
        text.Object.Add<FitText>().Text = text;
        return text;
    }
}
