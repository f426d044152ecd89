namespace Game.Staff;

/// <summary>What a fisher is doing.</summary>
public enum FisherActionState
{
    Idle,
    MoveToSpot,
    MoveToStorage,
    Scooping,
    Unloading,
    Shoveling, // cleans the storage pool with a shovel
    Spraying, // cleans the storage pool with a water jet
    MoveToGiantSpot, // to fish near the giant
    MoveToGiant, // to feed the giant
    FeedingGiant,
    MoveToTrader, // to the secret buyer's ship
    Selling,
}
