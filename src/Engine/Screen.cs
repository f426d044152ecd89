using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>
/// The logical screen, which always has the same size in portrait format. The window scales it to fit, and reports all positions in
/// these units.
/// </summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;

    /// <summary>
    /// Maximum width, in pixels, at which the world is rendered; a slow computer needs a lower one. The interface always has the
    /// full resolution of the window.
    /// </summary>
    public static int MaxWorldWidth { get; set; } = int.MaxValue;

    public static readonly Vector2 Size = new(Width, Height);

    /// <summary>The origin of the interface's coordinates.</summary>
    public static readonly Vector2 Center = Size / 2;

    /// <summary>
    /// The area without camera cut-outs, measured from the lower left corner. It is always the whole screen, because the window
    /// never places the screen under a cut-out.
    /// </summary>
    public static readonly RectangleF SafeArea = new(0, 0, Width, Height);
}
