using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Platform;

/// <summary>A small FTP server with its files in memory. A test can have it answer any command in its own way.</summary>
sealed class TestFtpServer : LoopbackServer
{
    public string Address => $"ftp://{Place}/saves/";

    /// <summary>By path.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>Without the slash at their end.</summary>
    public HashSet<string> Folders { get; } = ["", "/saves"];

    /// <summary>Other answers than usual, by command; "226" stands for the end of a transfer. An empty one is silence, null hangs up.</summary>
    public Dictionary<string, string?> Answers { get; } = [];

    public List<string> Commands { get; } = [];

    protected override void Converse(TcpClient client)
    {
        using var data = new TcpListener(IPAddress.Loopback, 0);
        using var reader = new StreamReader(client.GetStream());
        Reply("220", "220 Ready");
        while (client.Connected && reader.ReadLine() is { } line)
        {
            var (command, argument) = line.Split(' ', 2) is [var first, var rest] ? (first, rest) : (line, "");
            lock (Commands) Commands.Add(line);
            if (command == "EPSV") data.Start();
            Reply(command, command switch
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
            });
            if (command is not ("STOR" or "LIST") || Answers.ContainsKey(command)) continue;
            using (var transfer = data.AcceptTcpClient())
                if (command == "LIST") transfer.GetStream().Write("-rw-r--r-- 1 a a 5 Jan 1 2023 old.json\r\n"u8);
                else Files[argument] = ReadAll(transfer.GetStream());
            Reply("226", "226 Stored");
        }

        void Reply(string command, string usual)
        {
            var answer = Answers.GetValueOrDefault(command, usual);
            if (answer == null) client.Dispose();
            else if (answer != "") client.GetStream().Write(Encoding.UTF8.GetBytes(answer + "\r\n"));
        }
    }

    static byte[] ReadAll(Stream stream)
    {
        var content = new MemoryStream();
        stream.CopyTo(content);
        return content.ToArray();
    }
}
