namespace Game.Village;

/// <summary>What the village scene shows of a giant.</summary>
public enum GiantCatchPhase
{
    None,

    /// <summary>The camera is on its way to the sea.</summary>
    Approach,
    Enter,
    Present,
    Exit,
}
