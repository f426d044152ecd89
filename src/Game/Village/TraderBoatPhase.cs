namespace Game.Village;

/// <summary>What the village scene shows of the secret trader's ship.</summary>
public enum TraderBoatPhase { None, Enter, Present, Exit }
