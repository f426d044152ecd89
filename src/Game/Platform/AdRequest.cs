namespace Game.Platform;

/// <summary>The callbacks of one advertisement on its way: only one of them runs, and only once.</summary>
internal sealed class AdRequest
{
    Action? rewarded, failed, loadFailed;

    public bool IsPending => (rewarded ?? failed ?? loadFailed) != null;

    public void Expect(Action? onRewarded, Action? onFailed, Action? onLoadFailed) =>
        (rewarded, failed, loadFailed) = (onRewarded, onFailed, onLoadFailed);

    public void Rewarded() => Answer(rewarded);
    public void Failed() => Answer(failed);
    public void LoadFailed() => Answer(loadFailed);

    /// <summary>Forgets the request first: the callback may make the next one.</summary>
    void Answer(Action? callback)
    {
        Expect(null, null, null);
        callback?.Invoke();
    }
}
