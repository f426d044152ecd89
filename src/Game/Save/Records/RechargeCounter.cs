namespace Game.Save.Records;

/// <summary>
/// A count that refills by one after every interval of the local clock, up to its cap. Nothing runs meanwhile: the count is
/// worked out when it is read and banked when it changes. A clock that was set back neither takes nor gives anything.
/// </summary>
public sealed class RechargeCounter(int value, int lastTime, int interval, int cap, int defaultValue)
{
    public int Value = value; // the count at LastTime
    public int LastTime = lastTime; // where the running interval began; below 1 = never used
    public int Interval = interval; // seconds
    public int Cap = cap;
    public int DefaultValue = defaultValue; // the count of a counter that was never used

    public int GetValue()
    {
        var now = Now();
        if (LastTime < 1) return DefaultValue;
        return IsStanding ? Value : Math.Min(Value + (now - LastTime) / Interval, Cap);
    }

    /// <summary>Banks the units that came since the last time and keeps the begun interval.</summary>
    public void Refresh()
    {
        var count = GetValue();
        LastTime = LastTime < 1 || IsStanding || count >= Cap ? Now() : LastTime + (count - Value) * Interval;
        Value = count;
    }

    /// <summary>Above the cap time adds nothing, and takes nothing either.</summary>
    public void Add(int amount, bool allowOverCap)
    {
        if (amount < 0) return;
        Refresh();
        Value += amount;
        if (Value < Cap) return;
        if (!allowOverCap) Value = Cap;
        LastTime = Now();
    }

    public void Consume(int amount)
    {
        if (amount < 0) return;
        Refresh();
        Value = Math.Max(Value - amount, 0);
    }

    public int SecondsToNext()
    {
        var now = Now();
        return Interval < 1 ? 0 : (Interval - (now - LastTime) % Interval) % Interval;
    }

    bool IsStanding => Interval < 1 || Value >= Cap;

    /// <summary>The present time, from which the interval begins anew when the clock was set back.</summary>
    int Now()
    {
        var now = TimeUtil.NowSeconds;
        LastTime = Math.Min(LastTime, now);
        return now;
    }
}
