namespace Game.Village;

/// <summary>Phases of a visit by the secret buyer's ship, which comes at times and pays more than the market.</summary>
public enum TraderBoatPhase { None, Enter, Present, Exit }
