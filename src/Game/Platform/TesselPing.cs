using System.Net.NetworkInformation;

namespace Game.Platform;

/// <summary>Measures how many milliseconds an address takes to answer; -1 when it does not. One at a time.</summary>
[Unreached]
public sealed class TesselPing : Component
{
    const float PollSeconds = 0.1f;
    const int UsualTimeoutSeconds = 20;

    static TesselPing? current;

    string address = "";
    Action<int>? onResult;

    /// <summary>For the next one. Only the first of a run is in a hurry.</summary>
    public static int TimeoutSeconds { get; set; } = 2;

    public static void Ping(string address, Action<int>? onResult)
    {
        if (onResult == null || address == "" || current.IsAlive()) return;
        current = new SceneObject(nameof(TesselPing)) { Persistent = true }.Add<TesselPing>();
        (current.address, current.onResult) = (address, onResult);
    }

    protected override void Started()
    {
        if (GameUtils.IsNetworkReachable) StartRoutine(WaitForAnswer());
        else Finish(-1);
    }

    IEnumerator<Wait?> WaitForAnswer()
    {
        var answer = Measure();
        var mostPolls = TimeoutSeconds * 10 + 2;
        for (var polls = 0; polls < mostPolls && !answer.IsCompleted; polls++) yield return Wait.Seconds(PollSeconds);
        Finish(answer.IsCompleted ? answer.Result : -1);
    }

    async Task<int> Measure()
    {
        try
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(address, (TimeoutSeconds + 1) * 1000);
            return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : -1;
        }
        catch (Exception exception)
        {
            MainThread.Post(() => Log.Warning($"\"{address}\" cannot be pinged: {exception.GetBaseException().Message}"));
            return -1;
        }
    }

    /// <summary>Ends first: the callback may ask for the next one.</summary>
    void Finish(int milliseconds)
    {
        TimeoutSeconds = UsualTimeoutSeconds;
        Object.Destroy();
        onResult!(milliseconds);
    }
}
