namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

public sealed record LogEntry(LogKind Kind, string Message, string Stack);

/// <summary>What happened, for the developer's terminal and for whoever subscribes.</summary>
public static class Log
{
    public static event Action<LogEntry>? Written;

    public static void Info(string message) => Write(new LogEntry(LogKind.Info, message, ""));
    public static void Warning(string message) => Write(new LogEntry(LogKind.Warning, message, ""));
    public static void Error(string message) => Write(new LogEntry(LogKind.Error, message, Environment.StackTrace));

    public static void Exception(Exception exception) =>
        Write(new LogEntry(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? ""));

    /// <summary>Does something whose error must not stop what comes after it.</summary>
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
        var line = entry.Kind == LogKind.Info ? entry.Message : $"{entry.Kind}: {entry.Message}";
        if (entry.Kind == LogKind.Exception) line += Environment.NewLine + entry.Stack;
        (entry.Kind == LogKind.Info ? Console.Out : Console.Error).WriteLine(line);
        Written?.Invoke(entry);
    }
}
