namespace Game.Staff;

// Where the boats sail.
public sealed partial class XEmpolyeeYangyuSea
{
    const int SpotsToChooseFrom = 150;

    static readonly Quaternion seawards = Angles.Yaw(180);
    static readonly Vector3 besideNearShore = new(1.5f, 0, 0);

    static XMainGameScene Village => XMainGameScene.Instance!;

    /// <summary>Where the sea begins, for the tutorial to show.</summary>
    static Vector3 NearShoreSpot => new(Village.GetSeaWorkerX(), 0, Village.CurrentSeaData.FrontPoint.Position.Z);

    /// <summary>The second place that the tutorial shows.</summary>
    public static Vector3 SecondNearSpot => NearShoreSpot + besideNearShore;

    /// <summary>Just out of sight, to leap into the present sea as soon as it sails.</summary>
    public void PlaceBeforeSea()
    {
        Object.Position = Object.Position with { Z = Village.GetSeaLineZ() + 0.01f };
        Object.LocalRotation = seawards;
    }

    /// <summary>As if it had sailed there before.</summary>
    public void RestAtSpot()
    {
        (Object.Position, Object.LocalRotation) = (Village.GiantView != null ? PickGiantSpot() : PickFishingSpot(), Angles.Yaw(GameUtils.RandomBetween(0, 360)));
        ResetPose();
    }

    Vector3 PickFishingSpot()
    {
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureNearestFishing)) return NearShoreSpot;
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureNearestFishingMove)) return SecondNearSpot;
        return FreeSpot(Village.CurrentSeaData.FrontPoint.Position.Z);
    }

    Vector3 PickGiantSpot() => FreeSpot(Village.GetGiantLimitZ());

    /// <summary>Of some places between a line and the far end of the sea, the one with most room between the other boats.</summary>
    Vector3 FreeSpot(float front)
    {
        var (best, mostRoom) = (default(Vector3), -1f);
        for (var i = 0; i < SpotsToChooseFrom; i++)
        {
            var x = Village.GetSeaWorkerX() + GameUtils.RandomBetween(XGameConsts.SeaOffsetRange[0], XGameConsts.SeaOffsetRange[1]);
            var spot = new Vector3(x, 0, GameUtils.RandomBetween(front, Village.CurrentSeaData.BackPoint.Position.Z));
            var room = RoomAt(spot);
            if (room > mostRoom) (best, mostRoom) = (spot, room);
        }
        return best;
    }

    float RoomAt(Vector3 spot)
    {
        var room = float.MaxValue;
        foreach (var other in Village.PondWorkers.Values)
            if (other != this) room = Math.Min(room, Vector3.Distance(spot, other.Mover.Target));
        return room;
    }

    /// <summary>Nobody sees the water between village and sea, so boats leap over it. Each enters the sea in the lane of its spot.</summary>
    void SkipGap()
    {
        if (Village.CurrentSeaData.SeaFlag) return;
        var (front, line) = (Village.GetSeaFrontZ(), Village.GetSeaLineZ());
        var place = Object.Position;
        if (place.Z <= line || place.Z >= front) return;
        switch (State)
        {
            case FisherActionState.MoveToSpot or FisherActionState.MoveToGiantSpot or FisherActionState.MoveToTrader:
                LeapTo(Mover.Target.X, line);
                break;
            case FisherActionState.MoveToStorage or FisherActionState.MoveToGiant:
                LeapTo(place.X, front);
                break;
        }

        void LeapTo(float x, float z)
        {
            Object.Position = place with { X = x, Z = z };
            Mover.AimAgain();
        }
    }
}
