using System.Runtime.InteropServices;

namespace Engine.Window;

/// <summary>Catches the system's requests to end the program, so that the game can save first.</summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] registrations;
    int received; // 1: a request waits for Take

    public EndSignals() => registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, Receive), // Ctrl+C in the terminal
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, Receive), // the system shuts down
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, Receive), // the terminal was closed
    ];

    /// <summary>Returns whether a request has arrived since the last call.</summary>
    public bool Take() => Interlocked.Exchange(ref received, 0) != 0;

    public void Dispose()
    {
        foreach (var registration in registrations) registration.Dispose();
    }

    /// <summary>Records that a request has arrived. Runs on another thread.</summary>
    void Receive(PosixSignalContext context)
    {
        context.Cancel = true; // otherwise the program ends immediately
        received = 1;
    }
}
