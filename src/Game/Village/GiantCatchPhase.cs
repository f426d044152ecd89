namespace Game.Village;

/// <summary>Phases of a giant's visit in the village scene. A giant is a huge sea creature.</summary>
public enum GiantCatchPhase
{
    None,

    /// <summary>The giant is not there yet. The camera moves to the sea.</summary>
    Approach,
    Enter,
    Present,
    Exit,
}
