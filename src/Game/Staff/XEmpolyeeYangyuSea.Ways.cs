namespace Game.Staff;

// Where the boats sail.
public sealed partial class XEmpolyeeYangyuSea
{
    const int SpotsToChooseFrom = 16;

    static readonly Quaternion seawards = Angles.Yaw(180);
    static readonly Vector3 besideNearShore = new(1.5f, 0, 0);

    static XMainGameScene Village => XMainGameScene.Instance!;

    /// <summary>Where the sea begins, for the tutorial to show.</summary>
    static Vector3 NearShoreSpot => new(Village.GetSeaWorkerX(), 0, Village.CurrentSeaData.FrontPoint.Position.Z);

    /// <summary>The second place that the tutorial shows.</summary>
    public static Vector3 SecondNearSpot => NearShoreSpot + besideNearShore;

    /// <summary>Out to where the boats enter the present sea. Those that follow each other are in lanes far apart.</summary>
    public void PlaceOnSeaLine()
    {
        var lane = Slot * 0.618f % 1;
        Object.Position = new Vector3(AcrossTheSea(lane), 0, Village.GetSeaLineZ());
        Object.LocalRotation = seawards;
    }

    Vector3 PickFishingSpot()
    {
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureNearestFishing)) return NearShoreSpot;
        if (FlagStore.Instance.IsSet(XGameConsts.FeatureNearestFishingMove)) return SecondNearSpot;
        return FreeSpot(Village.CurrentSeaData.FrontPoint.Position.Z);
    }

    Vector3 PickGiantSpot() => FreeSpot(Village.GetGiantLimitZ());

    static float AcrossTheSea(float share) => Village.GetSeaWorkerX() + float.Lerp(XGameConsts.SeaOffsetRange[0], XGameConsts.SeaOffsetRange[1], share);

    /// <summary>Of some places between a line and the far end of the sea, the one with most room between the other boats.</summary>
    Vector3 FreeSpot(float front)
    {
        var (best, mostRoom) = (default(Vector3), -1f);
        for (var i = 0; i < SpotsToChooseFrom; i++)
        {
            var spot = new Vector3(AcrossTheSea(Luck.Source.NextSingle()), 0, GameUtils.RandomBetween(front, Village.CurrentSeaData.BackPoint.Position.Z));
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

    /// <summary>Nobody sees the water between village and sea, so boats leap over it.</summary>
    void SkipGap()
    {
        if (Village.CurrentSeaData.SeaFlag) return;
        var (front, line) = (Village.GetSeaFrontZ(), Village.GetSeaLineZ());
        var place = Object.Position;
        if (place.Z <= line || place.Z >= front) return;
        switch (State)
        {
            case FisherActionState.MoveToSpot or FisherActionState.MoveToGiantSpot or FisherActionState.MoveToTrader:
                LeapTo(line);
                break;
            case FisherActionState.MoveToStorage or FisherActionState.MoveToGiant:
                LeapTo(front);
                break;
        }

        void LeapTo(float z)
        {
            Object.Position = place with { Z = z };
            Mover.AimAgain();
        }
    }
}
