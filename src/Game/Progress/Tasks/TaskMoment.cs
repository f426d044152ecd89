namespace Game.Progress.Tasks;

/// <summary>Some tasks can only be done when something has come by itself: mud, a school in golden light, a neighbour's message.</summary>
static class TaskMoment
{
    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    /// <summary>None for tasks that can be done at any time.</summary>
    public static bool? HasCome(string type) => type switch
    {
        TaskTypes.Dredge => Player.BuildingsState is { DirtLeft: > 0 },
        TaskTypes.NetTrip or TaskTypes.RareFish =>
            Player.Fish is { PendingFishingPointIds.Count: > 0 } fish && fish.NetCastCharges.GetValue() > 0 && FishLogic.HasRareStoreRoom,
        TaskTypes.PitTrip => Player.Fish is { PendingPitIds.Count: > 0 } && FishLogic.HasRareStoreRoom,
        _ => null,
    };

    /// <summary>Mud comes every few minutes; all else may take half an hour.</summary>
    public static bool IsFarOff(string type) => type != TaskTypes.Dredge && HasCome(type) == false;
}
