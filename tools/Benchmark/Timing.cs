using System.Diagnostics;

namespace Benchmark;

/// <summary>Measures time and memory. <see cref="Of"/> and <see cref="MemoryOf"/> return the median of several runs.</summary>
static class Timing
{
    /// <summary>Returns the time that an action takes, in milliseconds.</summary>
    public static double Of(Action action, int runs = 120) => Median(runs, () =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    });

    /// <summary>Returns how many bytes an action allocates.</summary>
    public static double MemoryOf(Action action, int runs) => Median(runs, () =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });

    /// <summary>Returns the processor time of this thread for a single run, in milliseconds. Other programs do not affect it.</summary>
    public static double WorkOf(Action action)
    {
        var before = ThreadMilliseconds;
        action();
        return ThreadMilliseconds - before;
    }

    /// <summary>Processor time of this thread so far. Linux reports it in nanoseconds.</summary>
    static double ThreadMilliseconds => long.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0]) / 1e6;

    public static double MillisecondsSinceStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    static double Median(int runs, Func<double> measure) =>
        Enumerable.Range(0, runs).Select(_ => measure()).Order().ElementAt(runs / 2);
}
