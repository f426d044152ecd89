namespace Game.Events2023;

/// <summary>The puzzle of the spring outing.</summary>
public sealed class TaChun2023Logic : PuzzleLogic<TaChun2023Logic>, IEvent<PuzzleRecord>
{
    public static string EventId => EventTaskDefs.TaChunId;
    public static string Feature => XGameConsts.FeatureTaChun2023;
    public static PuzzleRecord? Record => PlayerDataRegistry.Instance.TaChun2023;
    public static PuzzleRecord? Read() => TaChun2023Record.Read();

    public static PuzzleRecord Create()
    {
        var record = new TaChun2023Record();
        record.Init();
        return record;
    }

    public static (int Start, int End) Window => PlayerDataRegistry.Instance.TaChun2023 is { } record ? (record.BeginTime, record.DisappearTime) : default;
    public static (int First, int Last) Days => PlayerDataRegistry.Instance.TaChun2023 is { } record ? (record.BeginTime, record.EndTime) : default;
    public static int[] Weights => GameBalance.TaChunPieceWeights;
    public static RewardRow? GetRewardRow(int id) => XStaticMgr.Instance.GetTaChun2023Row(id);
    public static long MoneyOf(RewardRow reward, long exp) => GameBalance.EggMoneyReward(exp);
}
