namespace LanChat;

/// <summary>
/// The texts on the wire: <c>command?key=value&amp;key=value</c>. Nothing is escaped, so a '&amp;' in a value begins
/// another pair, and a '#' ends the line.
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

    /// <summary>A text without '?' is read as pairs from its beginning. A repeated key is an error.</summary>
    public static OrderedDictionary<string, string> ParseParams(string text)
    {
        var parameters = new OrderedDictionary<string, string>();
        foreach (var pair in text[(text.IndexOf(QuerySeparator) + 1)..].Split(PairSeparator, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = pair.Split(ValueSeparator, 2);
            parameters.Add(parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return parameters;
    }

    /// <summary>Of the template only the command counts.</summary>
    public static string Build(string template, OrderedDictionary<string, string> parameters)
    {
        var pairs = string.Join(PairSeparator, parameters.Select(pair => pair.Key + ValueSeparator + pair.Value));
        return GetCommand(template) + (parameters.Count > 0 ? QuerySeparator + pairs : "");
    }
}
