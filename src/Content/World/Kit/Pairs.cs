namespace Content.World.Kit;

/// <summary>What most things have two or four of.</summary>
public static class Pairs
{
    /// <summary>Left and right, front and back.</summary>
    public static readonly float[] Sides = [-1, 1];

    public static readonly (float X, float Z)[] Corners = [(-1, -1), (-1, 1), (1, -1), (1, 1)];
}
