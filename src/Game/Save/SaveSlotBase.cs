namespace Game.Save;

/// <summary>
/// One copy of the save. A flush writes the store's whole cache into it and then stamps it with the time. While it is being
/// written it has no stamp, so a copy that was cut short never counts as the newest. Results: 0 = done, -1 = failed.
/// </summary>
public abstract class SaveSlotBase
{
    const string SaveTimeKey = "xsave_dt";

    Routine? nextFlush;

    /// <summary>Keys to delete at the next flush.</summary>
    public List<string> PendingDeletes { get; } = [];

    /// <summary>Real seconds between two timed flushes.</summary>
    protected abstract float FlushInterval { get; }

    public abstract int ReadValue(string key, out string? value);
    public abstract int WriteValue(string key, string value);
    public abstract int DeleteValue(string key);
    protected abstract void DeleteAll();

    /// <summary>Milliseconds of the local clock at the last complete flush; 0 when there was none.</summary>
    public long GetSaveTime()
    {
        ReadValue(SaveTimeKey, out var time);
        return SavedText.TryReadLong(time ?? "") ?? 0;
    }

    public void DeleteKey(string key)
    {
        if (!PendingDeletes.Contains(key)) PendingDeletes.Add(key);
    }

    public void CancelDeleteKey(string key) => PendingDeletes.Remove(key);

    public void Clear()
    {
        PendingDeletes.Clear();
        DeleteAll();
    }

    /// <summary>Everything is on the disk when this returns 0. The next timed flush is a whole interval away again.</summary>
    public int Flush()
    {
        if (nextFlush != null) StartAutoFlush();
        return Write(TakeSnapshot());
    }

    public void StartAutoFlush()
    {
        XInstance.StopDelay(nextFlush);
        nextFlush = XInstance.StartDelay(FlushByTimer, FlushInterval, isRealtime: true);
    }

    /// <summary>What a flush writes: the state at its beginning.</summary>
    protected sealed record Snapshot(KeyValuePair<string, string?>[] Entries, string[] Deletes, long Time);

    protected abstract int Write(Snapshot snapshot);

    /// <summary>The same without holding up the running frames.</summary>
    protected abstract void WriteInBackground(Snapshot snapshot);

    /// <summary>Ends at the first failure.</summary>
    protected int WriteValues(Snapshot snapshot) =>
        DeleteValue(SaveTimeKey) == 0
        && snapshot.Entries.All(entry => WriteValue(entry.Key, entry.Value ?? "") == 0)
        && snapshot.Deletes.All(key => DeleteValue(key) == 0)
        && WriteValue(SaveTimeKey, SavedText.Write(snapshot.Time)) == 0 ? 0 : -1;

    void FlushByTimer()
    {
        StartAutoFlush();
        SaveStore.Instance.CollectChanges();
        WriteInBackground(TakeSnapshot());
    }

    Snapshot TakeSnapshot()
    {
        var snapshot = new Snapshot([.. SaveStore.Instance.Cache], [.. PendingDeletes], SaveStore.Instance.NextSaveTime());
        PendingDeletes.Clear();
        return snapshot;
    }
}
