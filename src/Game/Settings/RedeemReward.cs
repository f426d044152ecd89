namespace Game.Settings;

/// <summary>One reward of a redeem code.</summary>
/// <param name="Name">id of the employee's card if the reward is a worker</param>
/// <param name="Key">kind of reward: "yinbi" (money) or "worker"; anything else is ignored</param>
public sealed record RedeemReward(string Name, string Key, long Count);
