using System.Net;
using System.Net.Sockets;

namespace LanChat;

/// <summary>The client's side of a connection. Can be started only once. Callbacks run on network threads.</summary>
public sealed class MySocketClient(int timeoutMs = MySocketClient.TimeoutMs)
{
    public const int TimeoutMs = 9000;

    LineLink? link;

    /// <summary>Connects in the background, and then runs <paramref name="succ"/> or <paramref name="failed"/>.</summary>
    /// <param name="disconnect">runs when the connection ends, unless <see cref="Disconnect"/> has ended it</param>
    /// <param name="receive">gets each line from the server</param>
    public void Start(string ip, string port, Action? succ, Action? failed, Action? disconnect, Action<string>? receive)
    {
        var server = new IPEndPoint(IPAddress.Parse(ip), int.Parse(port));
        if (server.AddressFamily != AddressFamily.InterNetwork) throw new ArgumentException($"{ip} is no IPv4 address.", nameof(ip));
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        var link = new LineLink(socket, timeoutMs, nameof(MySocketClient), disconnect, receive);
        this.link = link;
        Background.Start(link.RunSender);
        Background.Start(ConnectAndReceive);

        void ConnectAndReceive()
        {
            try
            {
                socket.Connect(server);
            }
            catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
            {
                link.End(exception.Message);
                socket.Dispose();
                if (!link.IsClosed) Background.Call(() => failed?.Invoke());
                return;
            }
            if (!link.IsClosed) Background.Call(() => succ?.Invoke());
            link.RunReceiver();
        }
    }

    public void Send(string text) => link?.Send(text);

    /// <summary>Ends the connection, or the attempt to connect. No callback follows.</summary>
    public void Disconnect() => link?.Close();
}
