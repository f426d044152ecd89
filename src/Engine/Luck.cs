namespace Engine;

/// <summary>
/// Source of all random numbers that affect the game. Tests and the launcher's --fixed-step use one with a fixed seed, which makes a run
/// repeatable.
/// </summary>
public static class Luck
{
    public static Random Source { get; set; } = Random.Shared;
}
