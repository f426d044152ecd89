namespace Game.Trips.Fishing;

/// <summary>
/// The fight with a full net. A float sinks with every frame and rises with every press. It must not touch an end of its bar, and
/// must be in the good zone when the time is up.
/// </summary>
public sealed class NetFight(BuLaoHardRow rules, bool canLose)
{
    float elapsed;
    bool wasInZone, hasBegun;

    /// <summary>Of the float, 0 to 1. It begins high, so that there is time to see what to do.</summary>
    public float Height { get; private set; } = 0.9f;
    public bool IsOver { get; private set; }
    public bool IsWon { get; private set; }

    public bool IsInZone => rules.ZoneLow <= Height && Height <= rules.ZoneHigh;
    public bool IsTooHigh => Height > rules.ZoneHigh;
    /// <summary>Share of the time that is over.</summary>
    public float Progress => Math.Min(1, elapsed / rules.PullSeconds);
    public int SecondsLeft => (int)MathF.Ceiling(rules.PullSeconds - elapsed);

    /// <summary>One frame.</summary>
    public void Step(float seconds, bool isPressed)
    {
        elapsed += seconds;
        if (elapsed >= rules.PullSeconds)
        {
            End(won: IsInZone || !canLose);
            return;
        }
        Height = Math.Clamp(Height + Move(seconds * Time.FramesPerSecond, isPressed), 0, 1);
        if (Height is 0 or 1 && canLose) End(won: false);
    }

    /// <summary>
    /// The rules count in frames, and a slow screen makes it no easier. Until the float has come down to the zone a press does
    /// nothing, or whoever is eager would lose at once.
    /// </summary>
    float Move(float frames, bool isPressed)
    {
        wasInZone |= IsInZone;
        isPressed &= wasInZone;
        hasBegun |= isPressed;
        var rise = isPressed ? GameUtils.RandomBetween(rules.RiseMin, rules.RiseMax) : 0;
        var fall = hasBegun ? GameUtils.RandomBetween(rules.FallMin, rules.FallMax) : rules.IdleFall;
        return rise - fall * (isPressed ? Math.Max(0, frames - 1) : frames);
    }

    void End(bool won) => (IsOver, IsWon) = (true, won);
}
