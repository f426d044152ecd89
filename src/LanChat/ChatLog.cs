namespace LanChat;

/// <summary>The log of this library.</summary>
public static class ChatLog
{
    /// <summary>Writes a message. Called on network threads, possibly on several at once.</summary>
    public static Action<string> Write { get; set; } = Console.WriteLine;
}
