namespace LanChat;

/// <summary>
/// The format of a line: <c>command?key=value&amp;key=value</c>. Nothing is escaped, so a value must not contain '&amp;', which starts
/// the next pair, or '#', which ends the line.
/// </summary>
public static partial class SocketChatProtocol
{
    public const char QuerySeparator = '?';
    public const char PairSeparator = '&';
    public const char ValueSeparator = '=';

    public const string RetKey = "ret";
    public const string UidKey = "uid";

    public const string ConnectCommand = "client connect?uid=";
    public const string ClientHeart = "client heart";
    public const string ServerHeart = "server heart";

    public static bool IsHeart(string line) => line is ClientHeart or ServerHeart;

    public static string GetCommand(string text) => text.Split(QuerySeparator, 2)[0];

    /// <summary>Parses the pairs after the '?', or the whole text if it has none. Throws if a key is repeated.</summary>
    public static OrderedDictionary<string, string> ParseParams(string text)
    {
        var parameters = new OrderedDictionary<string, string>();
        var query = text[(text.IndexOf(QuerySeparator) + 1)..];
        foreach (var pair in query.Split(PairSeparator, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = pair.Split(ValueSeparator, 2);
            parameters.Add(parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return parameters;
    }

    /// <summary>Returns a line with the command of the template and these parameters. Parameters in the template are ignored.</summary>
    public static string Build(string template, OrderedDictionary<string, string> parameters)
    {
        var command = GetCommand(template);
        if (parameters.Count == 0) return command;
        return command + QuerySeparator + string.Join(PairSeparator, parameters.Select(pair => pair.Key + ValueSeparator + pair.Value));
    }
}
