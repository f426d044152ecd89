using System.Runtime.CompilerServices;

namespace Testing;

/// <summary>
/// Hides the game's log if the environment variable QUIET is set. "./test" sets it when it runs all tests: the log has thousands of lines,
/// and would bury the names of the failed tests.
/// </summary>
static class QuietLog
{
    [ModuleInitializer]
    internal static void Start()
    {
        if (Environment.GetEnvironmentVariable("QUIET") == null) return;
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
    }
}
