namespace Game.Economy;

/// <summary>Runs the village: its buildings, everybody who works there, and the seas before it.</summary>
public sealed class XMainGameScene : Component
{
    const float RoadStartRoom = 1;

    readonly List<XEmployeeYunshu> waitingTransportWorkers = [], dockQueue = [];

    /// <summary>None while the player is elsewhere.</summary>
    public static XMainGameScene? Instance { get; private set; }

    public MainGameScene View { get; private set; } = null!;

    /// <summary>The fishers by the ids of their employees.</summary>
    public Dictionary<string, XEmpolyeeYangyuSea> PondWorkers { get; } = [];

    /// <summary>The carriers by the ids of their employees.</summary>
    public Dictionary<string, XEmployeeYunshu> TransportWorkers { get; } = [];

    /// <summary>The newest sea, in which the boats fish.</summary>
    public MainGameSeaData? CurrentSeaData { get; private set; }

    public SuperBigComp? GiantView { get; private set; }

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        View = Object.Get<MainGameScene>()!;
        CurrentSeaData = View.SeaDataTemplates[0];
        PlaceSeaLines();
        SpawnAll(RabbitEventConsts.FishPondId, SpawnPondWorker);
        SpawnAll(RabbitEventConsts.TransportTeamId, SpawnTransportWorker);
    }

    protected override void Frame() => ReleaseTransportWorker();

    protected override void Destroyed() => Instance = null;

    // ---- workers ----

    static void SpawnAll(string buildingId, Action<string> spawn)
    {
        foreach (var id in PlayerDataRegistry.Instance.GetBuilding(buildingId)?.StaffIds ?? [])
            if (id != "") spawn(id);
    }

    public void SpawnPondWorker(string employeeId)
    {
        var slot = Enumerable.Range(0, XGameConsts.PondWorkerSlots).Except(PondWorkers.Values.Select(worker => worker.Slot)).FirstOrDefault(-1);
        if (slot < 0) return;
        var (berth, home) = (View.PondSpawnPoints.Children[slot].Position, View.PondHomePoints.Children[slot].Position);
        if (XEmpolyeeYangyuSea.Create(employeeId, berth, home, View.PondSharedPoint.Position, slot) is { } worker) PondWorkers[employeeId] = worker;
    }

    public void SpawnTransportWorker(string employeeId)
    {
        var (start, storage, market) = (View.TransportStart.Position, View.TransportStoragePoint.Position, View.TransportMarketPoint.Position);
        if (XEmployeeYunshu.Create(employeeId, start, storage, market) is not { } worker) return;
        TransportWorkers[employeeId] = worker;
        waitingTransportWorkers.Add(worker);
    }

    /// <summary>Lets carriers onto the road one by one.</summary>
    void ReleaseTransportWorker()
    {
        if (waitingTransportWorkers.Count == 0) return;
        foreach (var worker in TransportWorkers.Values)
            if (worker.Object.IsActive && Vector3.Distance(worker.Object.Position, View.TransportStart.Position) <= RoadStartRoom) return;
        waitingTransportWorkers[0].Object.SetActive(true);
        waitingTransportWorkers.RemoveAt(0);
    }

    public void EnqueueAtDock(XEmployeeYunshu worker)
    {
        if (!dockQueue.Contains(worker)) dockQueue.Add(worker);
    }

    public void DequeueAtDock(XEmployeeYunshu worker) => dockQueue.Remove(worker);
    public float GetDockQueueLength() => dockQueue.Count;

    // ---- places ----

    public SceneObject? GetBuildingAnchor(string id) => Array.Find(View.BuildingViews, building => building.BuildingId == id)?.ModelRoot;

    public float GetSeaWorkerX() => View.SeaCameraBase.X;
    public float GetSeaFrontZ() => View.SeaFrontPoint.Position.Z;
    public float GetSeaLineZ() => View.SeaBackPoint.Position.Z;

    void PlaceSeaLines()
    {
        const float LookingDown = 1.41421f;
        var size = Camera.Main!.Size;
        View.SeaFrontPoint.Position = new Vector3(0, 0, -LookingDown * size - View.SeaMargin);
        View.SeaBackPoint.Position = View.SeaCameraBase + new Vector3(0, 0, View.SeaMargin + LookingDown * (size + View.SeaSizeDelta) - 0.5f);
    }

    // ---- guests at sea ----

    public SceneObject GetGiantGatherPoint(int slot) => PlaceOf(slot, View.GiantPoints.GatherPoints);
    public SceneObject GetTraderGatherPoint(int slot) => PlaceOf(slot, View.TraderPoints.GatherPoints);
    public float GetGiantLimitZ() => View.GiantPoints.LimitPoint.Position.Z;

    /// <summary>The giant's mouth, while there is one.</summary>
    public SceneObject? GetGiantSecondAnchor() => GiantView?.Points[1];

    /// <summary>Water splashes for a moment where the giant is fed.</summary>
    public void ShowGiantHit()
    {
        const int Splash = 3;
        if (GiantView?.Effects[Splash] is not { IsActiveSelf: false } effect) return;
        effect.SetActive(true);
        XLater.Delay(() => effect.SetActive(false), 3);
    }

    static SceneObject PlaceOf(int slot, SceneObject places) => places.Children[slot < places.Children.Count ? slot : 0];
}
