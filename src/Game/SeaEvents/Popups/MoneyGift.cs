namespace Game.SeaEvents.Popups;

/// <summary>Why the player gets money: for a redeemed code, or for rating the game.</summary>
public enum MoneyGift { Code, Rating }
