namespace LanChat;

/// <summary>Threads of the kit. Each link has its own, so a flood or a slow callback on one never holds up another.</summary>
internal static class Background
{
    public static void Start(ThreadStart work) => new Thread(work) { IsBackground = true }.Start();

    /// <summary>Calls an owner back. Its error ends neither the thread nor the link; false tells of one.</summary>
    public static bool Call(Action callback)
    {
        try
        {
            callback();
            return true;
        }
        catch (Exception exception)
        {
            ChatLog.Write($"A chat callback failed, the link goes on: {exception}");
            return false;
        }
    }
}
