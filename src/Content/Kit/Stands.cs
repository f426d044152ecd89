namespace Content.Kit;

/// <summary>Windows in which a panel shows a living model.</summary>
public static class Stands
{
    /// <summary>Sees the display stand that the game puts into it; the finger turns what stands there.</summary>
    public static XIPoint StandWindow(this Board board, float x, float y, float width, float height, float viewHeight = 1.85f)
    {
        var window = board.Group(x, y, width, height).Object;
        var eye = window.Add<ModelWindow>();
        (eye.Middle, eye.ViewHeight) = (new Vector3(0, 0.72f, 0), viewHeight);
        return window.Add<XIPoint>();
    }
}
