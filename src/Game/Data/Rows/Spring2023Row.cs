namespace Game.Data.Rows;

/// <summary>The reward for an order that the player fills with fish in the spring festival. The id is the number of the order.</summary>
public sealed class Spring2023Row : RewardRow;
