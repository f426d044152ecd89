namespace Game.Economy;

/// <summary>
/// Loads and saves the whole game, and creates a new one. Exceptions while loading must not be caught here: they tell
/// <see cref="SaveStore.Load"/> that this copy of the save is damaged.
/// </summary>
public static partial class PlayerLogic
{
    /// <summary>The parts of the saved game. Their order matters, because later records refer to earlier ones.</summary>
    static readonly (Action Load, Action Create, Action Save)[] subsystems =
    [
        (BuildingLogic.LoadBuildings, BuildingLogic.CreateBuildings, BuildingLogic.SaveAll),
        (EmployeeService.LoadEmployees, EmployeeService.CreateHiringState, EmployeeService.SaveAll),
        (FishLogic.LoadAll, FishLogic.CreateNew, FishLogic.SaveAll),
        (SuperBigLogic.LoadAll, SuperBigLogic.CreateNew, SuperBigLogic.SaveAll),
        (SecretTraderLogic.LoadAll, SecretTraderLogic.CreateNew, SecretTraderLogic.SaveAll),
        .. Festivals.Select<EventLogic, (Action, Action, Action)>(festival => (festival.LoadAll, festival.CreateNew, festival.SaveAll)),
    ];

    /// <summary>
    /// Loads the saved game, or returns -1 if there is none. Records missing from the save are created as for a new game, except that of
    /// the spring festival.
    /// </summary>
    public static int LoadAll()
    {
        var hasSavedGame = PlayerProfile.Load() != null;
        if (!hasSavedGame) return Refused;
        foreach (var (load, _, _) in subsystems) load();
        return Done;
    }

    /// <summary>
    /// Runs before every save. While the aquarium is open, it gives the player the money of coins that are still flying across the screen.
    /// </summary>
    public static Action? BeforeSaving { get; set; }

    /// <summary>
    /// Saves the whole game. Writes to disk in the background, except when the game quits. Returns -1 if no game is loaded, or if writing
    /// fails while the game quits.
    /// </summary>
    public static int SaveAll()
    {
        if (Player.Profile is not { } profile) return Refused;
        Log.Guard(() => SettleOnlineTime(profile));
        SaveRecords();
        var isWritten = SaveStore.Instance.Flush();
        return isWritten ? Done : Refused;
    }

    public static void CreateNew()
    {
        var profile = new PlayerProfile();
        profile.ResetDefaults();
        profile.Save();
        foreach (var (_, create, _) in subsystems) create();
        PlayerProfile.SaveVersion();
        AnalyticsEvents.LogTotalOnlineTime(0);
    }

    /// <summary>Copies all records into the save store. An exception in one step is logged and does not stop the others.</summary>
    public static void SaveRecords()
    {
        if (Player.Profile is not { } profile) return;
        Log.Guard(() => BeforeSaving?.Invoke());
        Log.Guard(profile.Save);
        foreach (var (_, _, save) in subsystems) Log.Guard(save);
        Log.Guard(PlayerProfile.SaveVersion);
    }

    static void SettleOnlineTime(PlayerProfile profile)
    {
        TickOnlineTime();
        profile.LastTickTime = 0; // the game may now go to the background, which does not count as playing
        AnalyticsEvents.LogTotalOnlineTime(profile.OnlineSeconds);
    }
}
