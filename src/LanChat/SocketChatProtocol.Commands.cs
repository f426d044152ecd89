using System.Collections.Concurrent;

namespace LanChat;

public delegate void ClientHandler(SocketChatClient client, int ret, OrderedDictionary<string, string> parameters);

/// <summary>For a line from the client at the address <paramref name="ip"/>, which holds <paramref name="uid"/> or "".</summary>
public delegate void ServerHandler(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters);

/// <summary>Who handles which command. The tables last as long as the process.</summary>
public static partial class SocketChatProtocol
{
    static readonly ConcurrentDictionary<string, ClientHandler> clientHandlers = new();
    static readonly ConcurrentDictionary<string, ServerHandler> serverHandlers = new();

    /// <summary>Lets servers bind uids and answer heartbeats. To be called once.</summary>
    public static void Init()
    {
        Register(ConnectCommand, OnClientConnect);
        Register(ClientHeart, OnClientHeart);
    }

    public static void Register(string command, ClientHandler handler) => Add(clientHandlers, command, handler);

    public static void Register(string command, ServerHandler handler) => Add(serverHandlers, command, handler);

    static void Add<T>(ConcurrentDictionary<string, T> handlers, string command, T handler)
    {
        if (!handlers.TryAdd(GetCommand(command), handler)) throw new ArgumentException($"\"{GetCommand(command)}\" has a handler already.");
    }

    public static void Dispatch(SocketChatClient client, string line)
    {
        if (!clientHandlers.TryGetValue(GetCommand(line), out var handle)) return;
        var parameters = ParseParams(line);
        int.TryParse(parameters.GetValueOrDefault(RetKey), out var ret);
        handle(client, ret, parameters);
    }

    public static void Dispatch(SocketChatServer server, string ip, string line)
    {
        if (serverHandlers.TryGetValue(GetCommand(line), out var handle)) handle(server, ip, server.GetUidByIp(ip), ParseParams(line));
    }

    public static void SendConnect(SocketChatClient client, string uid) => client.Send(Build(ConnectCommand, new() { [UidKey] = uid }));

    public static void SendHeart(SocketChatClient client) => SendCommand(client, ClientHeart);

    public static void SendCommand(SocketChatClient client, string command) => client.Send(Build(command, []));

    public static void SendServerHeart(SocketChatServer server, string ip) => server.Send(ip, Build(ServerHeart, []));

    public static void SendResult(SocketChatServer server, string uid, string command, int ret) =>
        server.SendToUid(uid, Build(command, new() { [RetKey] = ret.ToString() }));

    static void OnClientConnect(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters)
    {
        if (parameters.TryGetValue(UidKey, out var announced)) server.SetUid(ip, announced);
    }

    static void OnClientHeart(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters) =>
        SendServerHeart(server, ip);
}
