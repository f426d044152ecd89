namespace Game.Events2023;

/// <summary>
/// A picture of 20 pieces in 5 rows of 4. Tasks bring pieces, three of which may be lit each day; every finished row and
/// column holds a reward.
/// </summary>
public abstract class PuzzleLogic<TEvent> : EventLogic<TEvent, PuzzleRecord> where TEvent : IEvent<PuzzleRecord>
{
    const int Rows = 5, Columns = 4;

    /// <summary>Once a frame: a new day begins, and full lines offer their reward.</summary>
    public static void Refresh()
    {
        ResetDaily();
        UnlockLineAwards();
    }

    public static int ResetDaily()
    {
        if (TEvent.Record is not { } record) return -1;
        if (!TimeUtil.IsNewDay(record.LitDay)) return 0;
        (record.LitToday, record.LitDay) = (0, TimeUtil.NowSeconds);
        record.Save();
        return 0;
    }

    /// <summary>A piece that the player does not have, by its weight; -1 when there is none.</summary>
    public static int DrawRandomPiece() =>
        Draw(piece => TEvent.Record!.HeldPieces.ContainsKey(piece) || TEvent.Record.LitPieces.ContainsKey(piece));

    /// <summary>A piece that may be put into the picture.</summary>
    public static int AddLightablePiece(int piece) => Add(TEvent.Record?.HeldPieces, piece, piece);

    public static int AddLitPiece(int piece) => Add(TEvent.Record?.LitPieces, piece, piece);

    public static int LightPiece(int piece)
    {
        if (TEvent.Record is not { LitToday: < GameBalance.PuzzlePiecesPerDay } record || !record.HeldPieces.Remove(piece)) return -1;
        record.LitToday++;
        record.LitPieces.TryAdd(piece, piece);
        record.Save();
        return 0;
    }

    public static bool AllPiecesLit(IEnumerable<int> pieces) => pieces.All(TEvent.Record!.LitPieces.ContainsKey);

    /// <summary>Finished rows (0 to 4) and columns (5 to 8) offer their reward.</summary>
    public static int UnlockLineAwards()
    {
        if (TEvent.Record is not { } record) return -1;
        if (record.CheckedPieces == record.LitPieces.Count) return 0;
        record.CheckedPieces = record.LitPieces.Count;
        for (var award = 0; award < Rows + Columns; award++)
            if (AllPiecesLit(PiecesOf(award))) AddAward(award);
        return 0;
    }

    public static int AddAward(int award) => Add(TEvent.Record?.LineAwards, award, 0);

    public static AwardResult ClaimAward(int award)
    {
        if (PlayerDataRegistry.Instance.Profile is not { } profile || TEvent.Record is not { } record) return AwardResult.Refused;
        if (record.LineAwards.GetValueOrDefault(award, 1) != 0 || TEvent.GetRewardRow(award + 1) is not { } reward) return AwardResult.Refused;
        if (Grant(reward, profile.Exp)) record.SkinOwned = 1;
        record.LineAwards[award] = 1;
        record.Save();
        return new AwardResult(0, reward.RewardKind, reward.RewardValue);
    }

    static IEnumerable<int> PiecesOf(int award) => award < Rows
        ? Enumerable.Range(award * Columns, Columns)
        : Enumerable.Range(0, Rows).Select(row => row * Columns + award - Rows);

    static int Add(Dictionary<int, int>? entries, int key, int value)
    {
        if (entries?.TryAdd(key, value) != true) return -1;
        TEvent.Record!.Save();
        return 0;
    }
}
