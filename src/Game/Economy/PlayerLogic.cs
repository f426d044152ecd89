namespace Game.Economy;

/// <summary>The player as a whole: loading, saving and beginning a game, and the time spent in it.</summary>
public static class PlayerLogic
{
    static PlayerProfile? Profile => PlayerDataRegistry.Instance.Profile;

    // The order of these three is the same: later records refer to earlier ones.

    /// <summary>-1 when there is no saved game.</summary>
    public static int LoadAll() => PlayerProfile.Load() == null ? -1 : 0;

    /// <summary>Puts everything on the disk. -1 when there is no game yet.</summary>
    public static int SaveAll()
    {
        if (Profile == null) return -1;
        SettleOnlineTime(Profile);
        SaveRecords();
        SaveStore.Instance.Flush();
        return 0;
    }

    public static void CreateNew()
    {
        var profile = new PlayerProfile();
        profile.ResetDefaults();
        profile.Save();
        PlayerProfile.SaveVersion();
        AnalyticsEvents.LogTotalOnlineTime(0);
    }

    /// <summary>Writes what has changed in memory into the save store.</summary>
    public static void SaveRecords()
    {
        Profile?.Save();
        PlayerProfile.SaveVersion();
    }

    /// <summary>Every frame: counts the seconds since the last call. After a save the count begins anew.</summary>
    public static void TickOnlineTime()
    {
        if (Profile is not { } profile) return;
        var now = TimeUtil.NowSeconds;
        if (profile.LastTickTime > 0 && profile.LastTickTime < now) profile.OnlineSeconds += now - profile.LastTickTime;
        profile.LastTickTime = now;
    }

    static void SettleOnlineTime(PlayerProfile profile)
    {
        TickOnlineTime();
        profile.LastTickTime = 0;
        AnalyticsEvents.LogTotalOnlineTime(profile.OnlineSeconds);
    }
}
