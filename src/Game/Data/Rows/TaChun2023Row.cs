namespace Game.Data.Rows;

/// <summary>The reward of a finished line of the spring outing's puzzle: five rows, then four columns.</summary>
public sealed class TaChun2023Row : RewardRow;
