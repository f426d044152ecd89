namespace Game.Staff;

/// <summary>What a carrier is doing.</summary>
public enum TransporterState
{
    None, // not on the road yet
    Idle,
    MoveToMarket,
    MoveToStorage,
}
