using System.Diagnostics;

namespace Benchmark;

/// <summary>What a typical run takes: half of them took more.</summary>
static class Timing
{
    /// <summary>In milliseconds.</summary>
    public static double Of(Action action, int runs = 120) => Typical(runs, () =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    });

    /// <summary>New memory, in bytes.</summary>
    public static double MemoryOf(Action action, int runs) => Typical(runs, () =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });

    /// <summary>Processor time that a single run takes of this thread, in milliseconds: other programs do not change it.</summary>
    public static double WorkOf(Action action)
    {
        var before = Work;
        action();
        return Work - before;
    }

    static double Work => long.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0]) / 1e6;

    public static double SinceProcessStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    static double Typical(int runs, Func<double> measure) => Enumerable.Range(0, runs).Select(_ => measure()).Order().ElementAt(runs / 2);
}
