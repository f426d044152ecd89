namespace Engine;

/// <summary>
/// All random numbers that decide something in the game come from here. Tests and the launcher's --fixed-step set a source with a
/// fixed seed, which makes a run repeatable.
/// </summary>
public static class Luck
{
    public static Random Source { get; set; } = Random.Shared;
}
