using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>
/// What the game sees, whatever the window's size: one portrait screen. The window puts it in its middle and reports
/// everything in these units.
/// </summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;

    /// <summary>
    /// Width of the picture in which the world is drawn, at most. The interface is always drawn at the window's own pixels.
    /// </summary>
    public static int WorldPixels { get; set; } = int.MaxValue;

    public static readonly Vector2 Size = new(Width, Height);

    /// <summary>Where the interface has its origin.</summary>
    public static readonly Vector2 Center = Size / 2;

    /// <summary>What no cut-out takes, from the lower left corner: all of it, for the window leaves cut-outs outside.</summary>
    public static readonly RectangleF SafeArea = new(0, 0, Width, Height);
}
