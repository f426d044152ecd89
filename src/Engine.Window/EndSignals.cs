using System.Runtime.InteropServices;

namespace Engine.Window;

/// <summary>Turns the system's request to end the program into one that the game can answer by saving first.</summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] registrations;
    volatile bool received;

    public EndSignals() => registrations =
        [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Receive))];

    public bool Received => received;

    public void Dispose()
    {
        foreach (var registration in registrations) registration.Dispose();
    }

    void Receive(PosixSignalContext context)
    {
        context.Cancel = true;
        received = true;
    }
}
