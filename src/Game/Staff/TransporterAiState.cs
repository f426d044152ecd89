namespace Game.Staff;

/// <summary>Where a carrier is going.</summary>
public enum TransporterAiState
{
    Idle,
    ToMarket,
    ToStorage,
}
