using System.Net.Sockets;

namespace LanChat;

/// <summary>The server's side of the connection to one client. Callbacks run on network threads.</summary>
public sealed class MySocketServerClient(int timeoutMs = MySocketServerClient.TimeoutMs)
{
    public const int TimeoutMs = 7000;

    LineLink? link;

    public void Start(Socket socket, Action? onDisconnect, Action<string>? onReceive)
    {
        link = new LineLink(socket, timeoutMs, nameof(MySocketServerClient), onDisconnect, onReceive);
        Background.Start(link.RunSender);
        Background.Start(link.RunReceiver);
    }

    public void Send(string text) => link?.Send(text);

    /// <summary>Ends the connection. No callback follows.</summary>
    public void Disconnect() => link?.Close();
}
