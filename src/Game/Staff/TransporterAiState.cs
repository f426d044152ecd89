namespace Game.Staff;

/// <summary>The next stop of a carrier.</summary>
public enum TransporterAiState
{
    Idle, // none yet
    ToMarket,
    ToStorage,
}
