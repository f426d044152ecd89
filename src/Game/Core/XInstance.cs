namespace Game.Core;

/// <summary>
/// The services that outlive the scenes: components on named hosts, one of a kind on each. They are made when first asked
/// for.
/// </summary>
public sealed class XInstance : Component
{
    const string SharedHost = "instance";

    static readonly Dictionary<string, SceneObject> hosts = [];

    /// <summary>The one component of this kind on the host.</summary>
    public static T Get<T>(string host = SharedHost) where T : Component, new()
    {
        if (!hosts.TryGetValue(host, out var thing) || !thing.IsAlive())
            hosts[host] = thing = new SceneObject(host) { Persistent = true };
        return thing.GetOrAdd<T>();
    }

    /// <summary>The component if it was made already.</summary>
    public static T? Find<T>(string host = SharedHost) where T : Component =>
        hosts.TryGetValue(host, out var thing) && thing.IsAlive() ? thing.Get<T>() : null;

    /// <summary>
    /// Runs an action later, in whatever scene the game is by then. What belongs to one scene uses <see cref="XLater"/>.
    /// </summary>
    public static Routine StartDelay(Action? action, float seconds, bool isRealtime = false) =>
        Get<XInstance>().StartRoutine(RunLater(action, seconds, isRealtime));

    public static void StopDelay(Routine? delay) => delay?.Stop();

    static IEnumerator<Wait?> RunLater(Action? action, float seconds, bool isRealtime)
    {
        yield return isRealtime ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
        action?.Invoke();
    }
}
