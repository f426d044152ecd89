namespace Game.Save.Records;

/// <summary>The spring outing. The server may move its dates.</summary>
public sealed class TaChun2023Record : PuzzleRecord
{
    public int BeginTime = 1680134400; // 2023-03-30
    public int EndTime = 1682812800; // 2023-04-30, as shown to the player
    public int DisappearTime = 1682812800;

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
