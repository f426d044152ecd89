namespace Game.Data.Rows;

/// <summary>The reward for filling an order with fish during the spring festival. The id is the number of the order.</summary>
public sealed class Spring2023Row : RewardRow;
