namespace Game.Save.Records;

public sealed class Valentine2023Record : PuzzleRecord
{
    public Valentine2023Record()
    {
    }

    Valentine2023Record(SavedFields saved) : base(saved)
    {
    }

    public void Init() => PlayerDataRegistry.Instance.Valentine2023 = this;

    public static Valentine2023Record? Read() =>
        SavedFields.Read(XGameConsts.KeyValentine2023) is { } saved ? PlayerDataRegistry.Instance.Valentine2023 = new(saved) : null;

    public override void Save() => SavedFields.Write(XGameConsts.KeyValentine2023, Fields);
}
