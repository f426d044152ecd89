using System.Net;
using System.Net.Sockets;

namespace Game.Tests.Platform;

/// <summary>A real server on this machine, for as long as a test runs.</summary>
abstract class LoopbackServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    protected LoopbackServer()
    {
        listener.Start();
        _ = Serve();
    }

    protected EndPoint Place => listener.LocalEndpoint;

    public void Dispose() => listener.Dispose();

    protected abstract void Converse(TcpClient client);

    async Task Serve()
    {
        try
        {
            while (true)
            {
                var client = await listener.AcceptTcpClientAsync();
                _ = Task.Run(() => Converse(client));
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
