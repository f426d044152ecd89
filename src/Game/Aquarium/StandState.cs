namespace Game.Aquarium;

public enum StandState
{
    /// <summary>More has to be caught before it can be bought.</summary>
    Locked,
    Buyable,
    Empty,
    OnShow,
}
