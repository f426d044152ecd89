namespace Content.Kit;

/// <summary>Progress bars.</summary>
public static class Bars
{
    /// <summary>Width of the border that stays visible around the filled part.</summary>
    const float Rim = 5;

    /// <summary>Adds a bar and returns its filled part, whose <see cref="Image.Fill"/> the game sets.</summary>
    public static Image Bar(this Board board, Box fill, float x, float y, float width, float height)
    {
        board.Box(Boxes.Bar, x, y, width, height);
        return board.Image(fill, x, y, width - 2 * Rim, height - 2 * Rim);
    }

    /// <summary>Adds a bar whose value the game sets through a slider. The player cannot move it.</summary>
    public static Slider Gauge(this Board board, Box fill, float x, float y, float width, float height)
    {
        var background = board.Box(Boxes.Bar, x, y, width, height);
        var inside = background.Group(x, y, width - 2 * Rim, height - 2 * Rim);
        inside.Object.Add<Mask>().Radius = height; // rounds the ends
        var slider = inside.Object.Add<Slider>();
        slider.Fill = inside.Image(fill, x, y, width, height - 2 * Rim).Rect; // the slider changes the width
        slider.Interactable = false;
        return slider;
    }
}
