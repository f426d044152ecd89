namespace Game.Events2023;

/// <summary>The puzzle of St. Valentine's Day.</summary>
public sealed class Valentine2023Logic : PuzzleLogic<Valentine2023Logic>, IEvent<PuzzleRecord>
{
    public static string EventId => EventTaskDefs.ValentineId;
    public static string Feature => XGameConsts.FeatureValentine2023;
    public static PuzzleRecord? Record => PlayerDataRegistry.Instance.Valentine2023;
    public static PuzzleRecord? Read() => Valentine2023Record.Read();

    public static PuzzleRecord Create()
    {
        var record = new Valentine2023Record();
        record.Init();
        return record;
    }

    public static (int Start, int End) Window => (GameBalance.ValentineStart, GameBalance.ValentineEnd);
    public static (int First, int Last) Days => Window;
    public static int[] Weights => GameBalance.ValentinePieceWeights;
    public static RewardRow? GetRewardRow(int id) => XStaticMgr.Instance.GetValentine2023Row(id);
    public static long MoneyOf(RewardRow reward, long exp) => GameBalance.EggMoneyReward(exp);
}
