using System.Net.NetworkInformation;

namespace Game.Platform;

/// <summary>
/// Pings an address and reports the round-trip time in milliseconds, or -1 if there is no reply. Only one ping runs at a time; requests
/// made meanwhile are ignored.
/// </summary>
[Unreached]
public sealed class TesselPing : Component
{
    const int NoAnswer = -1;
    const int PollsPerSecond = 10;
    const int UsualTimeoutSeconds = 20;

    static TesselPing? current;

    string address = "";
    Action<int>? onResult;

    /// <summary>Timeout of the next ping. Only the first one of a run has a short timeout.</summary>
    public static int TimeoutSeconds { get; set; } = 2;

    public static void Ping(string address, Action<int>? onResult)
    {
        if (onResult == null || address == "" || current.IsAlive()) return;
        current = new SceneObject(nameof(TesselPing)) { Persistent = true }.Add<TesselPing>();
        current.address = address;
        current.onResult = onResult;
    }

    protected override void Started()
    {
        if (GameUtils.IsNetworkReachable) StartRoutine(WaitForAnswer());
        else Finish(NoAnswer);
    }

    IEnumerator<Wait?> WaitForAnswer()
    {
        var answer = MeasureRoundTrip();
        var maxPolls = TimeoutSeconds * PollsPerSecond + 2; // slightly more than the timeout
        for (var polls = 0; polls < maxPolls; polls++)
        {
            if (answer.IsCompleted) break;
            yield return Wait.Seconds(1f / PollsPerSecond);
        }
        Finish(answer.IsCompleted ? answer.Result : NoAnswer);
    }

    async Task<int> MeasureRoundTrip()
    {
        try
        {
            using var ping = new Ping();
            var timeoutMilliseconds = (TimeoutSeconds + 1) * 1000; // longer than WaitForAnswer waits
            var reply = await ping.SendPingAsync(address, timeoutMilliseconds);
            return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : NoAnswer;
        }
        catch (Exception exception)
        {
            MainThread.Post(() => Log.Warning($"\"{address}\" cannot be pinged: {exception.GetBaseException().Message}"));
            return NoAnswer;
        }
    }

    void Finish(int milliseconds)
    {
        TimeoutSeconds = UsualTimeoutSeconds;
        Object.Destroy(); // before the callback, which may start the next ping
        onResult!(milliseconds);
    }
}
