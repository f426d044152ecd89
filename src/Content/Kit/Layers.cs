namespace Content.Kit;

/// <summary>
/// Values of <see cref="Canvas.Order"/>. Higher layers are drawn on top. Within a layer, the canvas opened last is on top.
/// </summary>
public static class Layers
{
    public const int Signs = 10;
    public const int Hud = 100;

    /// <summary>
    /// The loading screen at the start. It lies below the panels, because the game may have to ask the player something while it loads.
    /// </summary>
    public const int Start = 190;
    public const int Panels = 200;
    public const int FlyingIcons = 700;
    public const int Tutorial = 800;
    public const int Talk = 810;
    public const int Curtain = 900;
    public const int Toast = 950;
}
