using System.Net;
using System.Net.Sockets;

namespace Game.Tests.Platform;

/// <summary>Base class of the servers that tests start on this machine. It accepts clients until it is disposed.</summary>
abstract class LoopbackServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    protected LoopbackServer()
    {
        listener.Start();
        _ = AcceptClients();
    }

    /// <summary>The server's IP address and port.</summary>
    protected EndPoint EndPoint => listener.LocalEndpoint;

    public void Dispose() => listener.Dispose();

    /// <summary>Answers one client. Runs in the background.</summary>
    protected abstract void Serve(TcpClient client);

    async Task AcceptClients()
    {
        try
        {
            while (true)
            {
                var client = await listener.AcceptTcpClientAsync();
                _ = Task.Run(() => Serve(client));
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
