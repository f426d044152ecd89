using System.Net.Sockets;

namespace LanChat;

/// <summary>The server's end of one link.</summary>
public sealed class MySocketServerClient(int timeoutMs = MySocketServerClient.TimeoutMs)
{
    public const int TimeoutMs = 7000;

    LineLink? link;

    public void Start(Socket socket, Action? onDisconnect, Action<string>? onReceive)
    {
        link = new LineLink(socket, timeoutMs, nameof(MySocketServerClient), onDisconnect, onReceive);
        Background.Start(link.SendWaiting);
        Background.Start(link.Receive);
    }

    public void Send(string text) => link?.Send(text);

    public void Disconnect() => link?.Close();
}
