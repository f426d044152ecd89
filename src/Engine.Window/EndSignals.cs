using System.Runtime.InteropServices;

namespace Engine.Window;

/// <summary>Turns the system's request to end the program into one that the game can answer by saving first.</summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] registrations;
    int received;

    public EndSignals() => registrations =
        [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Receive))];

    /// <summary>True once for each request.</summary>
    public bool Take() => Interlocked.Exchange(ref received, 0) != 0;

    public void Dispose()
    {
        foreach (var registration in registrations) registration.Dispose();
    }

    void Receive(PosixSignalContext context)
    {
        context.Cancel = true;
        received = 1;
    }
}
