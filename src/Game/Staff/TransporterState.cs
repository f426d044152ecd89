namespace Game.Staff;

/// <summary>What a carrier is doing.</summary>
public enum TransporterState
{
    None,
    Idle,
    MoveToMarket,
    MoveToStorage,
}
