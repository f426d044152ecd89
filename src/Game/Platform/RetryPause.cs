namespace Game.Platform;

/// <summary>The pause before a failed operation is retried. It doubles after each failure, up to a minute.</summary>
internal sealed class RetryPause
{
    const float FirstSeconds = 5, LongestSeconds = 60;

    float nextSeconds = FirstSeconds;

    /// <summary>Makes the next pause short again. Call it after a success.</summary>
    public void Reset() => nextSeconds = FirstSeconds;

    /// <summary>Runs the action after the pause, and lengthens the next pause.</summary>
    public void Then(Action retry)
    {
        XInstance.StartDelay(retry, nextSeconds, isRealtime: true);
        nextSeconds = Math.Min(nextSeconds * 2, LongestSeconds);
    }
}
