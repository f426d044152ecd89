namespace Content.Kit;

/// <summary>Bars that show a share.</summary>
public static class Bars
{
    const float Rim = 5;

    /// <summary>A trough whose picture is filled from the left by the game.</summary>
    public static Image Bar(this Board board, Box fill, float x, float y, float width, float height)
    {
        board.Box(Boxes.Bar, x, y, width, height);
        return board.Image(fill, x, y, width - 2 * Rim, height - 2 * Rim);
    }

    /// <summary>The same for those who set a value: nobody can move it.</summary>
    public static Slider Gauge(this Board board, Box fill, float x, float y, float width, float height)
    {
        var trough = board.Box(Boxes.Bar, x, y, width, height);
        var inside = trough.Group(x, y, width - 2 * Rim, height - 2 * Rim);
        inside.Object.Add<Mask>().Radius = height;
        var slider = inside.Object.Add<Slider>();
        (slider.Fill, slider.Interactable) = (inside.Image(fill, x, y, width, height - 2 * Rim).Rect, false);
        return slider;
    }
}
