namespace Game.Settings;

/// <summary>One of the presents that a code brings. Its key says what it is; the name, which person comes.</summary>
public sealed record RedeemReward(string Name, string Key, long Count);
