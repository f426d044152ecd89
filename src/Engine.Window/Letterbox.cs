using System.Numerics;

namespace Engine.Window;

/// <summary>
/// The part of the window that shows the logical <see cref="Screen"/>: as large as possible, and centred. All values are physical
/// pixels, with the origin at the top left.
/// </summary>
public readonly record struct Letterbox(int X, int Y, int Width, int Height)
{
    /// <summary>Returns the letterbox for a window of this size.</summary>
    public static Letterbox In(int windowWidth, int windowHeight)
    {
        var scale = Math.Min((float)windowWidth / Screen.Width, (float)windowHeight / Screen.Height);
        var width = Math.Max(1, (int)MathF.Round(Screen.Width * scale));
        var height = Math.Max(1, (int)MathF.Round(Screen.Height * scale));
        return new Letterbox((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }

    /// <summary>Pixels per unit of the logical screen.</summary>
    public float Scale => (float)Height / Screen.Height;

    /// <summary>Converts a pixel of the window to a point of the logical screen, whose origin is at the bottom left.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - X) / Scale, Screen.Height - (pixel.Y - Y) / Scale);
}
