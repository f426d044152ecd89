namespace Game.Events2023;

/// <summary>A wheel of 20 prizes. Tasks bring tickets, a ticket turns the wheel, and every prize is won once.</summary>
public abstract class LotteryLogic<TEvent> : EventLogic<TEvent, LotteryRecord> where TEvent : IEvent<LotteryRecord>
{
    public static int ResetDaily()
    {
        if (TEvent.Record is not { } record) return -1;
        if (!TimeUtil.IsNewDay(record.LastResetTime)) return 0;
        (record.DrawsToday, record.LastResetTime) = (0, TimeUtil.NowSeconds);
        record.Save();
        return 0;
    }

    public static int AddTicket()
    {
        if (TEvent.Record is not { } record) return -1;
        record.Tickets++;
        record.Save();
        return 0;
    }

    public static int UseTicket()
    {
        if (TEvent.Record is not { } record) return -1;
        record.Tickets--;
        record.DrawsToday++;
        record.Save();
        return 0;
    }

    /// <summary>A prize that was not won yet, by its weight; -1 when the wheel is empty.</summary>
    public static int DrawPrize() => Draw(prize => TEvent.Record!.WonPrizes.ContainsKey(prize));

    public static int AddAward(int prize)
    {
        if (PlayerDataRegistry.Instance.Profile is not { } profile || TEvent.Record is not { } record) return -1;
        if (record.WonPrizes.ContainsKey(prize) || TEvent.GetRewardRow(prize + 1) is not { } reward) return -1;
        if (Grant(reward, profile.Exp)) record.SkinWon = 1;
        record.LastPrize = prize;
        record.WonPrizes[prize] = prize;
        record.Save();
        return 0;
    }
}
