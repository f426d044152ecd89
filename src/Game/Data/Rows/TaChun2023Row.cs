namespace Game.Data.Rows;

/// <summary>The reward for a complete line of the spring outing's puzzle. Ids 1 to 5 are the rows, 6 to 9 the columns.</summary>
public sealed class TaChun2023Row : RewardRow;
