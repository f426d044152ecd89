namespace Game.SeaEvents.Popups;

/// <summary>What the money is for.</summary>
public enum MoneyGift { Code, Rating }
