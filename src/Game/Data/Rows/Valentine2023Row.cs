namespace Game.Data.Rows;

/// <summary>The reward of a finished line of the Valentine puzzle: five rows, then four columns.</summary>
public sealed class Valentine2023Row : RewardRow;
