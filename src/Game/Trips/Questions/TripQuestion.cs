namespace Game.Trips.Questions;

/// <summary>What the player is asked before a trip.</summary>
public enum TripQuestion
{
    CastNet,
    [Unreached] GoldenLight,
    Dredge,
    Giant,
}
