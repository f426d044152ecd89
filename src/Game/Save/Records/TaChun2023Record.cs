namespace Game.Save.Records;

/// <summary>The spring outing. The server may move its dates.</summary>
public sealed class TaChun2023Record : PuzzleRecord
{
    public int BeginTime = GameBalance.TaChunStart;
    public int EndTime = GameBalance.TaChunEnd; // as shown to the player
    public int DisappearTime = GameBalance.TaChunEnd2;

    public TaChun2023Record()
    {
    }

    TaChun2023Record(SavedFields saved) : base(saved) =>
        (BeginTime, EndTime, DisappearTime) = (saved.Int(), saved.Int(), saved.Int());

    public void Init() => PlayerDataRegistry.Instance.TaChun2023 = this;

    public static TaChun2023Record? Read() =>
        SavedFields.Read(XGameConsts.KeyTaChun2023) is { } saved ? PlayerDataRegistry.Instance.TaChun2023 = new(saved) : null;

    public override void Save() => SavedFields.Write(XGameConsts.KeyTaChun2023, [.. Fields, BeginTime, EndTime, DisappearTime]);
}
