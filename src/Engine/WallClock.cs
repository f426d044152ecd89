namespace Engine;

/// <summary>The local date and time of day. Tests and the launcher's --clock put another source in its place.</summary>
public static class WallClock
{
    public static Func<DateTime> Source { get; set; } = () => DateTime.Now;

    public static DateTime Now => Source();
}
