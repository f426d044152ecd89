namespace Game.Save.Records;

/// <summary>
/// A counter that gains one per interval up to a cap, such as the player's nets. There is no timer: the count is calculated from the time
/// since <see cref="LastTime"/>. If the clock is set back, nothing is lost or gained.
/// </summary>
public sealed class RechargeCounter(int value, int lastTime, int interval, int cap, int defaultValue)
{
    public int Value = value; // the count at LastTime
    public int LastTime = lastTime; // start of the current interval; below 1 = never used
    public int Interval = interval; // seconds
    public int Cap = cap;
    public int DefaultValue = defaultValue; // the count of a counter that was never used

    bool IsRefilling => Interval >= 1 && Value < Cap;

    public int GetValue()
    {
        var now = SyncWithClock();
        if (LastTime < 1) return DefaultValue; // never used
        if (!IsRefilling) return Value;
        var gained = (now - LastTime) / Interval;
        return Math.Min(Value + gained, Cap);
    }

    /// <summary>Sets <see cref="Value"/> to the current count. The current interval keeps running.</summary>
    public void Refresh()
    {
        var count = GetValue();
        var gained = count - Value;
        var wasUsed = LastTime >= 1;
        var isStillRefilling = wasUsed && IsRefilling && count < Cap;
        if (isStillRefilling) LastTime += gained * Interval; // not the current time, which would restart the current interval
        else LastTime = SyncWithClock(); // no interval is running
        Value = count;
    }

    /// <summary>Adds to the count. A negative amount is ignored.</summary>
    /// <param name="allowOverCap">lets the count exceed the cap, above which it no longer grows with time</param>
    public void Add(int amount, bool allowOverCap)
    {
        if (amount < 0) return;
        Refresh();
        Value += amount;
        if (Value < Cap) return;
        if (!allowOverCap) Value = Cap;
        LastTime = SyncWithClock(); // no interval is running while the counter is full
    }

    public void Consume(int amount)
    {
        if (amount < 0) return;
        Refresh();
        Value = Math.Max(Value - amount, 0);
    }

    public int SecondsToNext()
    {
        var now = SyncWithClock();
        if (Interval < 1) return 0;
        var elapsed = (now - LastTime) % Interval;
        return elapsed == 0 ? 0 : Interval - elapsed; // 0 in the very second in which the count goes up
    }

    /// <summary>Returns the current time. If the clock was set back to before <see cref="LastTime"/>, the interval starts over.</summary>
    int SyncWithClock()
    {
        var now = TimeUtil.NowSeconds;
        LastTime = Math.Min(LastTime, now);
        return now;
    }
}
