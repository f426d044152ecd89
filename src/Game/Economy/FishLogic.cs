namespace Game.Economy;

/// <summary>All that the sea holds for the player besides the daily catch: new seas, trips, finds, people, and rare fish.</summary>
public static partial class FishLogic
{
    const int FirstStoreSlots = 3;

    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    /// <summary>What the boats catch now. Its price counts for everything that is sold.</summary>
    public static FishRow? CurrentFish => Player.Fish is { } fish ? XStaticMgr.Instance.GetFishRow(fish.CurrentFishId) : null;

    public static int LoadAll()
    {
        PlayerFishRecord.Read();
        foreach (var id in XStaticMgr.Instance.GetFishShowroomIds()) FishShowroomRecord.Read(id);
        return CreateNew();
    }

    public static int SaveAll()
    {
        Player.Fish?.Save();
        foreach (var showroom in Player.Showrooms.Values) showroom.Save();
        return 0;
    }

    /// <summary>Makes every record that is not there yet.</summary>
    public static int CreateNew()
    {
        if (Player.Fish == null)
        {
            CreateFishRecord();
            UnlockNextSea();
        }
        foreach (var id in XStaticMgr.Instance.GetFishShowroomIds()) CreateShowroom(id);
        return 0;
    }

    public static int CreateFishRecord()
    {
        var fish = new PlayerFishRecord { StoreSlots = FirstStoreSlots };
        fish.Init();
        fish.NetCastCharges.Add(GameBalance.NetCastCap, allowOverCap: false);
        fish.Save();
        return 0;
    }
}
