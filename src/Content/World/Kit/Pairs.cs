namespace Content.World.Kit;

/// <summary>Signs for the positions of things that are on both sides or at all four corners.</summary>
public static class Pairs
{
    /// <summary>Left and right, or front and back.</summary>
    public static readonly float[] Sides = [-1, 1];

    public static readonly (float X, float Z)[] Corners = [(-1, -1), (-1, 1), (1, -1), (1, 1)];
}
