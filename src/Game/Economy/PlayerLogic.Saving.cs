namespace Game.Economy;

/// <summary>
/// The whole game: loading, saving and beginning it. An error while loading shows that this copy of the save is damaged, so
/// nobody may catch it here.
/// </summary>
public static partial class PlayerLogic
{
    /// <summary>In this order, because later records refer to earlier ones.</summary>
    static readonly (Action Load, Action Create, Action Save)[] subsystems =
    [
        (BuildingLogic.LoadBuildings, BuildingLogic.CreateBuildings, BuildingLogic.SaveAll),
        (EmployeeService.LoadEmployees, EmployeeService.CreateHiringState, EmployeeService.SaveAll),
        (FishLogic.LoadAll, FishLogic.CreateNew, FishLogic.SaveAll),
        (SuperBigLogic.LoadAll, SuperBigLogic.CreateNew, SuperBigLogic.SaveAll),
        (SecretTraderLogic.LoadAll, SecretTraderLogic.CreateNew, SecretTraderLogic.SaveAll),
        .. Festivals.Select<EventLogic, (Action, Action, Action)>(festival => (festival.LoadAll, festival.CreateNew, festival.SaveAll)),
    ];

    /// <summary>-1 when there is no saved game. Records that the save lacks begin as in a new game.</summary>
    public static int LoadAll()
    {
        if (PlayerProfile.Load() == null) return -1;
        foreach (var (load, _, _) in subsystems) load();
        return 0;
    }

    /// <summary>For a screen that holds money of the player: it hands everything over before the game is saved.</summary>
    public static Action? BeforeSaving { get; set; }

    /// <summary>Puts everything on the disk. -1 when there is no game, or when it ends and the disk refuses it.</summary>
    public static int SaveAll()
    {
        if (Player.Profile is not { } profile) return -1;
        Log.Guard(() => SettleOnlineTime(profile));
        SaveRecords();
        return SaveStore.Instance.Flush() ? 0 : -1;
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

    /// <summary>Writes what has changed in memory into the save store. An error in one step costs nothing of the others.</summary>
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
        profile.LastTickTime = 0;
        AnalyticsEvents.LogTotalOnlineTime(profile.OnlineSeconds);
    }
}
