namespace Content.World.Kit;

/// <summary>Scatters things so that they look random, but neither crowd together nor leave gaps, however many there are.</summary>
static class Spread
{
    /// <summary>Returns a number from 0 to 1 for each thing: a multiple of the golden ratio without its whole part.</summary>
    public static float Share(int number) => number * 0.618f % 1;

    /// <summary>Returns a direction in radians for each thing: a multiple of the golden angle.</summary>
    public static float Angle(int number) => number * 2.4f;
}
