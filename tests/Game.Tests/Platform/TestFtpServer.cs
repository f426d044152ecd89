using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Platform;

/// <summary>A small FTP server that keeps its files in memory. A test can replace each of its answers.</summary>
sealed class TestFtpServer : LoopbackServer
{
    /// <summary>
    /// Codes of the replies that the server sends without a command: after connecting, and after transferring a file or list.
    /// </summary>
    public const string Greeting = "220", EndOfTransfer = "226";

    public string Address => $"ftp://{EndPoint}/saves/";

    /// <summary>The uploaded files by path.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>Paths without a final slash.</summary>
    public HashSet<string> Folders { get; } = ["", "/saves"];

    /// <summary>
    /// Answers that replace the usual ones. The key is a command, <see cref="Greeting"/> or <see cref="EndOfTransfer"/>. An empty answer
    /// is not sent; null closes the connection.
    /// </summary>
    public Dictionary<string, string?> Answers { get; } = [];

    /// <summary>The received commands with their arguments.</summary>
    public List<string> Commands { get; } = [];

    protected override void Serve(TcpClient client)
    {
        using var data = new TcpListener(IPAddress.Loopback, 0);
        using var reader = new StreamReader(client.GetStream());
        Reply(Greeting, "220 Ready");
        while (client.Connected && reader.ReadLine() is { } line)
        {
            lock (Commands) Commands.Add(line);
            var words = line.Split(' ', 2);
            var command = words[0];
            var argument = words.Length > 1 ? words[1] : "";
            if (command == "EPSV") data.Start();
            Reply(command, UsualAnswer(command, argument, data));

            var isTransfer = command is "STOR" or "LIST";
            if (!isTransfer || Answers.ContainsKey(command)) continue; // a test replaces this answer only to refuse the transfer
            Transfer(command, argument, data);
            Reply(EndOfTransfer, "226 Stored");
        }

        void Reply(string key, string usualAnswer)
        {
            var answer = Answers.GetValueOrDefault(key, usualAnswer);
            if (answer == null) client.Dispose();
            else if (answer != "") client.GetStream().Write(Encoding.UTF8.GetBytes(answer + "\r\n"));
        }
    }

    string UsualAnswer(string command, string argument, TcpListener data) => command switch
    {
        "USER" => "331 Password",
        "PASS" => argument == "secret" ? "230 Welcome" : $"530 Wrong password {argument}",
        "PWD" => "257 \"/\"",
        "CWD" => Folders.Contains(argument.TrimEnd('/')) ? "250 Done" : "550 No such folder",
        "MKD" => Folders.Add(argument.TrimEnd('/')) ? "257 Made" : "550 It exists",
        "TYPE" => "200 Done",
        "EPSV" => $"229 Here (|||{((IPEndPoint)data.LocalEndpoint).Port}|)",
        "STOR" or "LIST" => "150 Go",
        "QUIT" => "221 Bye",
        _ => "502 What?",
    };

    /// <summary>Sends the list of a folder, or receives a file, over a separate connection.</summary>
    void Transfer(string command, string path, TcpListener data)
    {
        using var client = data.AcceptTcpClient();
        if (command == "LIST") client.GetStream().Write("-rw-r--r-- 1 a a 5 Jan 1 2023 old.json\r\n"u8);
        else Files[path] = ReadAll(client.GetStream());
    }

    static byte[] ReadAll(Stream stream)
    {
        var content = new MemoryStream();
        stream.CopyTo(content);
        return content.ToArray();
    }
}
