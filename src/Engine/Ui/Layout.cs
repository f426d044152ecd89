namespace Engine;

/// <summary>Places the children of rows, columns and grids, once a frame.</summary>
internal static class Layout
{
    public static void Step() { }
}
