using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Platform;

/// <summary>A web server that sends the responses of a test unchanged, even if they are not valid HTTP.</summary>
/// <param name="answer">gets the whole request, and returns the raw response; null: the server never answers</param>
sealed class TestWebServer(Func<string, string?> answer) : LoopbackServer
{
    public string Address => $"http://{EndPoint}/";

    /// <summary>Bytes that are sent after each response.</summary>
    public byte[] Attachment { get; init; } = [];

    public List<string> Requests { get; } = [];

    public static string Ok(string body) => $"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n{body}";

    protected override void Serve(TcpClient client)
    {
        var stream = client.GetStream();
        var request = ReadRequest(stream);
        lock (Requests) Requests.Add(request);
        var response = answer(request);
        if (response == null) return;
        stream.Write([.. Encoding.UTF8.GetBytes(response), .. Attachment]);
        client.Dispose();
    }

    static string ReadRequest(NetworkStream stream)
    {
        var text = "";
        var buffer = new byte[4096];
        while (!IsComplete(text))
        {
            var count = stream.Read(buffer);
            if (count == 0) break; // the client has closed the connection
            text += Encoding.ASCII.GetString(buffer, 0, count);
        }
        return text;
    }

    /// <summary>Whether a request has all its headers, and a body of the announced length.</summary>
    static bool IsComplete(string request)
    {
        const string lengthHeader = "Content-Length: ";
        var parts = request.Split("\r\n\r\n", 2);
        if (parts.Length < 2) return false;
        var header = parts[0].Split("\r\n").FirstOrDefault(line => line.StartsWith(lengthHeader));
        return header == null || parts[1].Length >= int.Parse(header[lengthHeader.Length..]);
    }
}
