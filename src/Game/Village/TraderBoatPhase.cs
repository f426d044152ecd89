namespace Game.Village;

/// <summary>What the secret buyer's ship is doing. It comes at times, and pays more than the market.</summary>
public enum TraderBoatPhase { None, Enter, Present, Exit }
