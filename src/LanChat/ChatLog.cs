namespace LanChat;

/// <summary>Where the kit writes what happens. Network threads call it.</summary>
public static class ChatLog
{
    public static Action<string> Write { get; set; } = Console.WriteLine;
}
