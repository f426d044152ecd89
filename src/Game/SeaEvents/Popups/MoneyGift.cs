namespace Game.SeaEvents.Popups;

/// <summary>Why the player is given money: for redeeming a code, or for rating the game.</summary>
public enum MoneyGift { Code, Rating }
