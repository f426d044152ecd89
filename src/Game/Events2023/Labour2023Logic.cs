namespace Game.Events2023;

/// <summary>The wheel of Labour Day.</summary>
public sealed class Labour2023Logic : LotteryLogic<Labour2023Logic>, IEvent<LotteryRecord>
{
    public static string EventId => EventTaskDefs.LabourId;
    public static string Feature => XGameConsts.FeatureLabour2023;
    public static LotteryRecord? Record => PlayerDataRegistry.Instance.Labour2023;
    public static LotteryRecord? Read() => Labour2023Record.Read();

    public static LotteryRecord Create()
    {
        var record = new Labour2023Record();
        record.Create();
        return record;
    }

    public static (int Start, int End) Window => PlayerDataRegistry.Instance.Labour2023 is { } record ? (record.StartTime, record.CloseTime) : default;
    public static (int First, int Last) Days => PlayerDataRegistry.Instance.Labour2023 is { } record ? (record.StartTime, record.EndTime) : default;
    public static int[] Weights => GameBalance.LabourPrizeWeights;
    public static RewardRow? GetRewardRow(int id) => XStaticMgr.Instance.GetLabour2023Row(id);
    public static long MoneyOf(RewardRow reward, long exp) => GameBalance.MoneyRewardTimes(exp, long.Parse(reward.RewardValue));
}
