namespace Game.SeaEvents.Trader;

public readonly record struct SecretTraderSaleResult(int Status, long Money = 0);
