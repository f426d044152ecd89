namespace Content.Kit;

/// <summary>Bars that show a share, and sliders that the player moves.</summary>
public static class Bars
{
    const float Rim = 5;

    /// <summary>A trough; the picture inside it is filled from the left.</summary>
    public static Image Bar(this Board board, Box fill, float x, float y, float width, float height)
    {
        board.Box(Boxes.Bar, x, y, width, height);
        return board.Image(fill, x, y, width - 2 * Rim, height - 2 * Rim);
    }
}
