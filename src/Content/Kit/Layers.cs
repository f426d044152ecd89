namespace Content.Kit;

/// <summary>Which canvas lies on top. On one layer the one opened last does.</summary>
public static class Layers
{
    public const int Signs = 10;
    public const int Hud = 100;

    /// <summary>The start of the game, which may have to ask something.</summary>
    public const int Start = 190;
    public const int Panels = 200;
    public const int FlyingIcons = 700;
    public const int Tutorial = 800;
    public const int Talk = 810;
    public const int Curtain = 900;
    public const int Toast = 950;
}
