namespace Engine;

/// <summary>The local date and time. Tests and the launcher's --clock replace its source.</summary>
public static class WallClock
{
    public static Func<DateTime> Source { get; set; } = () => DateTime.Now;

    public static DateTime Now => Source();
}
