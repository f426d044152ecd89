using System.Numerics;

namespace Engine.Window;

/// <summary>
/// Where the logical <see cref="Screen"/> lies in the window's picture: as large as it fits, in the middle. All numbers
/// are true pixels, origin at the top left.
/// </summary>
public readonly record struct Letterbox(int X, int Y, int Width, int Height)
{
    public static Letterbox In(int width, int height)
    {
        var scale = Math.Min((float)width / Screen.Width, (float)height / Screen.Height);
        var (seenWidth, seenHeight) = (Math.Max(1, (int)MathF.Round(Screen.Width * scale)), Math.Max(1, (int)MathF.Round(Screen.Height * scale)));
        return new Letterbox((width - seenWidth) / 2, (height - seenHeight) / 2, seenWidth, seenHeight);
    }

    /// <summary>Pixels for each logical unit.</summary>
    public float Scale => (float)Height / Screen.Height;

    /// <summary>From a pixel to a point of the logical screen, whose origin is at the bottom left.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - X) / Scale, Screen.Height - (pixel.Y - Y) / Scale);
}
