using System.Diagnostics;

namespace Benchmark;

static class Timing
{
    /// <summary>Milliseconds of a typical run.</summary>
    public static double Of(Action action, int runs = 120) => Typical(runs, () =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    });

    /// <summary>Half of the runs gave more.</summary>
    public static double Typical(int runs, Func<double> measure)
    {
        var results = new double[runs];
        for (var i = 0; i < runs; i++) results[i] = measure();
        Array.Sort(results);
        return results[runs / 2];
    }

    public static double SinceProcessStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
