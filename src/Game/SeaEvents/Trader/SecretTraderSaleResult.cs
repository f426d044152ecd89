namespace Game.SeaEvents.Trader;

/// <summary>The result of selling a fisher's load to the secret buyer.</summary>
/// <param name="Status">0 after a sale, -1 if it was refused</param>
public readonly record struct SecretTraderSaleResult(int Status, long Money = 0);
