namespace Engine;

/// <summary>Whatever the game leaves to chance is drawn here. Tests and the launcher's --fixed-step put a source in its place that repeats itself.</summary>
public static class Luck
{
    public static Random Source { get; set; } = Random.Shared;
}
