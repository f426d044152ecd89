namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

/// <param name="Stack">stack trace of an error or exception, otherwise empty</param>
public sealed record LogEntry(LogKind Kind, string Message, string Stack);

/// <summary>Writes messages to the terminal and passes them to the subscribers of <see cref="Written"/>.</summary>
public static class Log
{
    public static event Action<LogEntry>? Written;

    public static void Info(string message) => Write(new LogEntry(LogKind.Info, message, ""));
    public static void Warning(string message) => Write(new LogEntry(LogKind.Warning, message, ""));
    public static void Error(string message) => Write(new LogEntry(LogKind.Error, message, Environment.StackTrace));

    public static void Exception(Exception exception) =>
        Write(new LogEntry(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? ""));

    /// <summary>Runs an action and logs its exception, if it throws one, so that the caller can go on.</summary>
    public static void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Exception(exception);
        }
    }

    static void Write(LogEntry entry)
    {
        var isInfo = entry.Kind == LogKind.Info;
        var line = isInfo ? entry.Message : $"{entry.Kind}: {entry.Message}";
        if (entry.Kind == LogKind.Exception) line += Environment.NewLine + entry.Stack;
        var terminal = isInfo ? Console.Out : Console.Error;
        terminal.WriteLine(line);
        Written?.Invoke(entry);
    }
}
