using System.Diagnostics;

namespace Benchmark;

static class Timing
{
    /// <summary>Milliseconds of a typical run: half of them took longer.</summary>
    public static double Of(Action action, int runs = 120)
    {
        var times = new double[runs];
        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[runs / 2];
    }

    public static double SinceProcessStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
