namespace Game.Economy;

/// <summary>
/// The loudspeaker makes all workers faster while the player holds its button, until its charge is used up. The charge recovers by itself.
/// A boost, which the player gets for watching a video, makes them even faster for a few minutes.
/// </summary>
public static partial class BuildingLogic
{
    /// <summary>Returns the speed multiplier for all workers; 1 is normal.</summary>
    /// <param name="held">whether the player holds the loudspeaker's button</param>
    public static float GetSpeedMultiplier(bool held)
    {
        if (Player.BuildingsState is not { } state) return 1;
        if (Player.GetBuilding(RabbitEventConsts.BroadcastId) is not { } broadcast) return 1;
        float percent;
        if (state.BoostSeconds > 0) percent = GameBalance.SuperBoostPercent; // a boost replaces the loudspeaker
        else if (held && state.BoostCharge > 0) percent = GameBalance.BoostPercent;
        else return 1;
        var buildingBonus = broadcast.GetAttribute(XGameConsts.AttrBoostEffect) / 100;
        return percent / 100 + buildingBonus + 1;
    }

    /// <summary>
    /// Called in every frame. The loudspeaker's charge is used up while the player holds its button. Otherwise, and during a boost, the
    /// charge recovers.
    /// </summary>
    /// <param name="held">whether the player holds the loudspeaker's button</param>
    /// <param name="seconds">length of the frame, in real seconds</param>
    public static int UpdateSpeedEnergy(bool held, float seconds)
    {
        if (Player.BuildingsState is not { } state) return Refused;
        var isLoudspeakerOn = held && state.BoostSeconds <= 0; // a boost replaces it
        if (isLoudspeakerOn)
        {
            if (state.BoostCharge <= 0) return Refused;
            state.BoostCharge = Math.Max(state.BoostCharge - seconds, 0);
            return Done;
        }
        if (state.BoostCharge >= GameBalance.BoostChargeMax) return Refused;
        if (Player.GetBuilding(RabbitEventConsts.BroadcastId) is not { } broadcast) return Refused;
        var buildingBonus = broadcast.GetAttribute(XGameConsts.AttrBoostRecovery) / 100;
        var recovery = seconds + buildingBonus * seconds;
        state.BoostCharge = Math.Min(state.BoostCharge + recovery, GameBalance.BoostChargeMax);
        return Done;
    }

    /// <summary>Called in every frame. Counts down the remaining time of a boost.</summary>
    /// <param name="seconds">length of the frame, in game seconds</param>
    public static int TickSpeedUp(float seconds)
    {
        if (Player.BuildingsState is not { BoostSeconds: > 0 } state) return Refused;
        state.BoostSeconds = Math.Max(state.BoostSeconds - seconds, 0);
        return Done;
    }

    /// <summary>Starts a boost of all workers, or extends a running one. Also recharges the loudspeaker.</summary>
    public static int GrantSpeedBoost()
    {
        if (Player.BuildingsState is not { } state) return Refused;
        state.BoostCharge = GameBalance.BoostChargeMax;
        state.BoostUsed = 1;
        if (state.BoostSeconds <= 0) state.BoostSeconds = GameBalance.SuperBoostFirstSeconds;
        else state.BoostSeconds += GameBalance.SuperBoostExtraSeconds;
        state.Save();
        return Done;
    }
}
