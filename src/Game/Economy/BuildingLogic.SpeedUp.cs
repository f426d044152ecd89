namespace Game.Economy;

/// <summary>
/// The loudspeaker makes everybody hurry: while its button is held and has charge, or for minutes after a video. The charge
/// comes back by itself.
/// </summary>
public static partial class BuildingLogic
{
    public static float GetSpeedMultiplier(bool held)
    {
        if (Player.BuildingsState is not { } state || Player.GetBuilding(RabbitEventConsts.BroadcastId) is not { } broadcast) return 1;
        var percent = state.BoostSeconds > 0 ? GameBalance.SuperBoostPercent : held && state.BoostCharge > 0 ? GameBalance.BoostPercent : 0;
        return percent == 0 ? 1 : percent / 100 + broadcast.GetAttribute(XGameConsts.AttrBoostEffect) / 100 + 1;
    }

    /// <summary>Every frame, with its real seconds.</summary>
    public static int UpdateSpeedEnergy(bool held, float seconds)
    {
        if (Player.BuildingsState is not { } state) return -1;
        if (held && state.BoostSeconds <= 0)
        {
            if (state.BoostCharge <= 0) return -1;
            state.BoostCharge = Math.Max(state.BoostCharge - seconds, 0);
            return 0;
        }
        if (state.BoostCharge >= GameBalance.BoostChargeMax || Player.GetBuilding(RabbitEventConsts.BroadcastId) is not { } broadcast) return -1;
        var recovery = seconds + broadcast.GetAttribute(XGameConsts.AttrBoostRecovery) / 100 * seconds;
        state.BoostCharge = Math.Min(state.BoostCharge + recovery, GameBalance.BoostChargeMax);
        return 0;
    }

    /// <summary>Every frame, with its seconds of game time.</summary>
    public static int TickSpeedUp(float seconds)
    {
        if (Player.BuildingsState is not { BoostSeconds: > 0 } state) return -1;
        state.BoostSeconds = Math.Max(state.BoostSeconds - seconds, 0);
        return 0;
    }

    public static int GrantSpeedBoost()
    {
        if (Player.BuildingsState is not { } state) return -1;
        state.BoostCharge = GameBalance.BoostChargeMax;
        state.BoostUsed = 1;
        state.BoostSeconds = state.BoostSeconds <= 0 ? GameBalance.SuperBoostFirstSeconds : state.BoostSeconds + GameBalance.SuperBoostExtraSeconds;
        state.Save();
        return 0;
    }
}
