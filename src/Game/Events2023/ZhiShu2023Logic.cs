namespace Game.Events2023;

/// <summary>The wheel of the tree planting.</summary>
public sealed class ZhiShu2023Logic : LotteryLogic<ZhiShu2023Logic>, IEvent<LotteryRecord>
{
    public static string EventId => EventTaskDefs.ZhiShuId;
    public static string Feature => XGameConsts.FeatureZhiShu2023;
    public static LotteryRecord? Record => PlayerDataRegistry.Instance.ZhiShu2023;
    public static LotteryRecord? Read() => ZhiShu2023Record.Read();

    public static LotteryRecord Create()
    {
        var record = new ZhiShu2023Record();
        record.Create();
        return record;
    }

    public static (int Start, int End) Window => (GameBalance.ZhiShuStart, GameBalance.ZhiShuEnd);
    public static (int First, int Last) Days => Window;
    public static int[] Weights => GameBalance.ZhiShuPrizeWeights;
    public static RewardRow? GetRewardRow(int id) => XStaticMgr.Instance.GetZhiShu2023Row(id);
    public static long MoneyOf(RewardRow reward, long exp) => GameBalance.MoneyRewardTimes(exp, long.Parse(reward.RewardValue));
}
