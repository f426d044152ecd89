namespace Game.Data.Rows;

/// <summary>The reward of the n-th order of the spring festival.</summary>
public sealed class Spring2023Row : RewardRow;
