namespace Game.Ui.Main;

/// <summary>What the player is asked before a trip.</summary>
public enum TripQuestion
{
    CastNet,
    GoldenLight,
    Dredge,
    Giant,
}
