namespace Game.Staff;

/// <summary>What a fisher is doing.</summary>
public enum FisherActionState
{
    Idle,
    MoveToSpot,
    MoveToStorage,
    Scooping,
    Unloading,
    Shoveling,
    Spraying,
    MoveToGiantSpot,
    MoveToGiant,
    FeedingGiant,
    MoveToTrader,
    Selling,
}
