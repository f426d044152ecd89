namespace Game.Aquarium;

/// <summary>State of a display stand in the aquarium.</summary>
public enum StandState
{
    /// <summary>The player has not caught enough yet to buy the stand.</summary>
    Locked,
    Buyable,

    /// <summary>Bought, but without a fish.</summary>
    Empty,

    /// <summary>Bought, with a fish.</summary>
    OnShow,
}
