namespace Game.Staff;

// Where the fisher stands, and the effects on and around the boat.
public sealed partial class XEmpolyeeYangyuSea
{
    const int WakeSizes = 3;

    /// <summary>Boats mostly lie along z.</summary>
    const float HullWidth = 0.8f, HullLength = 1.6f;

    /// <summary>What the trader's ship needs, whichever way it turns.</summary>
    const float TraderSize = 1.8f;

    SceneObject? wake, speedUpGlow;
    WaterJet jet = null!;
    string wakePath = "";
    float speedFactor = 1;
    Vector3 aside;

    void GoAboard()
    {
        if (WorkerView.Object.Parent != Ship.Seat) Stand(Ship.Seat);
    }

    /// <summary>Onto the rim of the storage pool, which does not move as the boat does.</summary>
    void GoAshore()
    {
        if (WorkerView.Object.Parent != Object) Stand(Object);
        WorkerView.Object.Position = CleanStandPoint;
        WorkerView.Object.LookAt(CleanLookAt);
    }

    void Stand(SceneObject ground)
    {
        WorkerView.Object.SetParent(ground);
        (WorkerView.Object.LocalPosition, WorkerView.Object.LocalRotation) = (default, Quaternion.Identity);
    }

    void AddEffects()
    {
        jet = new WaterJet(WorkerView);
        speedUpGlow = GameUtils.SpawnPooledEffect(XGameConsts.EffWorkerSpeedUp, WorkerView.AttachPoints[2]);
        speedUpGlow?.SetActive(false);
    }

    /// <summary>Waves behind a sailing boat, rings around one that rests. Larger boats make larger ones.</summary>
    void ShowWake(bool moving)
    {
        var size = Math.Min(PlayerDataRegistry.Instance.GetBuilding(RabbitEventConsts.FishPondId)?.Level ?? 1, WakeSizes);
        var path = (moving ? XGameConsts.EffWoodBoat : XGameConsts.EffBoatStop) + size;
        if (path == wakePath) return;
        wakePath = path;
        GameUtils.RecycleEffect(wake);
        wake = GameUtils.SpawnPooledEffect(path, View.ModelRoot);
    }

    /// <summary>
    /// Boats do not pass through each other: where two hulls would touch, each is seen a little aside of its place. The way
    /// itself stays as it is.
    /// </summary>
    void GiveWay()
    {
        var push = aside * -0.1f;
        var place = Object.LocalPosition + aside;
        foreach (var other in Village.PondWorkers.Values)
            if (other != this) push += PushFrom(place - other.Object.LocalPosition - other.aside, HullWidth, HullLength);
        if (Village.TraderPhase != TraderBoatPhase.None) push += PushFrom(place - Village.View.TraderPoints.BoatParent.Position, TraderSize, TraderSize);
        aside += push * Math.Min(Time.Delta * 12, 0.5f);
        View.ModelRoot.LocalPosition = Vector3.Transform(aside, Quaternion.Inverse(Object.Rotation));
    }

    /// <summary>The way out of an oval of water that belongs to somebody else.</summary>
    static Vector3 PushFrom(Vector3 apart, float width, float length)
    {
        apart.Z *= width / length;
        var distance = apart.LengthSquared();
        return distance > 0 && distance < width * width ? apart * (width / MathF.Sqrt(distance) - 1) : default;
    }

    void OnWaterTouch(Collider touched)
    {
        if (touched.Object.Name != "Quad" || GameUtils.SpawnPooledEffect(XGameConsts.EffRipple) is not { } ripple) return;
        ripple.Position = WorkerView.Triggers[0].Object.Position with { Y = 0 };
    }
}
