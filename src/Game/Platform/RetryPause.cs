namespace Game.Platform;

/// <summary>How long to wait before something that failed is tried again: longer each time, up to a minute.</summary>
internal sealed class RetryPause
{
    const float First = 5, Longest = 60;

    float next = First;

    public void Reset() => next = First;

    public void Then(Action retry)
    {
        XInstance.StartDelay(retry, next, isRealtime: true);
        next = Math.Min(next * 2, Longest);
    }
}
