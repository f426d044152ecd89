namespace LanChat;

/// <summary>
/// Starts the threads of this library. Each connection has its own, so that a flood of data or a slow callback does not delay the
/// others.
/// </summary>
internal static class Background
{
    public static void Start(ThreadStart work) => new Thread(work) { IsBackground = true }.Start();

    /// <summary>
    /// Runs a callback. If it throws, logs the exception and returns false, so that the thread and its connection keep running.
    /// </summary>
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
