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

    public static readonly Vector2 Size = new(Width, Height);

    /// <summary>Where the interface has its origin.</summary>
    public static readonly Vector2 Center = Size / 2;
}
