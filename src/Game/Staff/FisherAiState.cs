namespace Game.Staff;

public enum FisherAiState
{
    None,
    Fishing,

    /// <summary>Lies at the berth until the storage pool has room.</summary>
    WaitingToUnload,
}
