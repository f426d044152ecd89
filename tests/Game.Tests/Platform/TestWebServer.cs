using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Platform;

/// <summary>Sends back exactly what a test wants, also what no web server should send.</summary>
/// <param name="answer">Gets the whole request and gives the raw response, or null to stay silent.</param>
sealed class TestWebServer(Func<string, string?> answer) : LoopbackServer
{
    public string Address => $"http://{Place}/";

    /// <summary>Follows each response.</summary>
    public byte[] Attachment { get; init; } = [];

    public List<string> Requests { get; } = [];

    public static string Ok(string body) => $"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n{body}";

    protected override void Converse(TcpClient client)
    {
        var request = ReadRequest(client.GetStream());
        lock (Requests) Requests.Add(request);
        if (answer(request) is not { } response) return;
        client.GetStream().Write([.. Encoding.UTF8.GetBytes(response), .. Attachment]);
        client.Dispose();
    }

    static string ReadRequest(NetworkStream stream)
    {
        var text = "";
        var buffer = new byte[4096];
        while (!IsWhole(text) && stream.Read(buffer) is > 0 and var count) text += Encoding.ASCII.GetString(buffer, 0, count);
        return text;
    }

    static bool IsWhole(string request)
    {
        var parts = request.Split("\r\n\r\n", 2);
        if (parts.Length < 2) return false;
        var length = parts[0].Split("\r\n").FirstOrDefault(line => line.StartsWith("Content-Length: "));
        return length == null || parts[1].Length >= int.Parse(length.Split(' ')[1]);
    }
}
