namespace Content.World.Kit;

/// <summary>Scatters any number of things so that they look random, without clusters or gaps.</summary>
static class Spread
{
    /// <summary>Returns a number from 0 to 1 for each thing: the fractional part of a multiple of the golden ratio.</summary>
    public static float Share(int number) => number * 0.618f % 1;

    /// <summary>Returns a direction in radians for each thing: a multiple of the golden angle.</summary>
    public static float Angle(int number) => number * 2.4f;

    /// <summary>Returns a distance from the middle, from 0 to 1. Together with <see cref="Angle"/>, it fills a circle evenly.</summary>
    /// <param name="share">position of the thing among all of them, from 0 to 1</param>
    public static float Distance(float share) => MathF.Sqrt(share);
}
