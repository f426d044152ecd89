using System.Collections.Concurrent;

namespace LanChat;

/// <summary>Handles a line from the server.</summary>
/// <param name="ret">the result code in the line; 0 when it has none</param>
public delegate void ClientHandler(SocketChatClient client, int ret, OrderedDictionary<string, string> parameters);

/// <summary>Handles a line from a client.</summary>
/// <param name="ip">address and port of the client</param>
/// <param name="uid">empty when the client has none</param>
public delegate void ServerHandler(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters);

/// <summary>Finds the handler for each command. Handlers are registered once and serve all clients and servers of the process.</summary>
public static partial class SocketChatProtocol
{
    static readonly ConcurrentDictionary<string, ClientHandler> clientHandlers = new();
    static readonly ConcurrentDictionary<string, ServerHandler> serverHandlers = new();

    /// <summary>Registers the handlers that let servers learn uids and answer heartbeats. Call it only once.</summary>
    public static void Init()
    {
        Register(ConnectCommand, OnClientConnect);
        Register(ClientHeart, OnClientHeart);
    }

    public static void Register(string command, ClientHandler handler) => Add(clientHandlers, command, handler);

    public static void Register(string command, ServerHandler handler) => Add(serverHandlers, command, handler);

    static void Add<T>(ConcurrentDictionary<string, T> handlers, string command, T handler)
    {
        var name = GetCommand(command);
        if (!handlers.TryAdd(name, handler)) throw new ArgumentException($"\"{name}\" has a handler already.");
    }

    /// <summary>Runs the handler for a line that a client has received. Lines without a handler are ignored.</summary>
    public static void Dispatch(SocketChatClient client, string line)
    {
        if (!clientHandlers.TryGetValue(GetCommand(line), out var handle)) return;
        var parameters = ParseParams(line);
        int.TryParse(parameters.GetValueOrDefault(RetKey), out var ret);
        handle(client, ret, parameters);
    }

    /// <summary>Runs the handler for a line that a server has received. Lines without a handler are ignored.</summary>
    public static void Dispatch(SocketChatServer server, string ip, string line)
    {
        if (!serverHandlers.TryGetValue(GetCommand(line), out var handle)) return;
        handle(server, ip, server.GetUidByIp(ip), ParseParams(line));
    }

    public static void SendConnect(SocketChatClient client, string uid) => client.Send(Build(ConnectCommand, new() { [UidKey] = uid }));

    public static void SendHeart(SocketChatClient client) => SendCommand(client, ClientHeart);

    public static void SendCommand(SocketChatClient client, string command) => client.Send(Build(command, []));

    public static void SendServerHeart(SocketChatServer server, string ip) => server.Send(ip, Build(ServerHeart, []));

    public static void SendResult(SocketChatServer server, string uid, string command, int ret) =>
        server.SendToUid(uid, Build(command, new() { [RetKey] = ret.ToString() }));

    static void OnClientConnect(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters)
    {
        if (parameters.TryGetValue(UidKey, out var newUid)) server.SetUid(ip, newUid);
    }

    static void OnClientHeart(SocketChatServer server, string ip, string uid, OrderedDictionary<string, string> parameters) =>
        SendServerHeart(server, ip);
}
