namespace Game.Save.Records;

/// <summary>Tree planting.</summary>
public sealed class ZhiShu2023Record : LotteryRecord
{
    public ZhiShu2023Record()
    {
    }

    ZhiShu2023Record(SavedFields saved) : base(saved)
    {
    }

    public void Create() => PlayerDataRegistry.Instance.ZhiShu2023 = this;

    public static ZhiShu2023Record? Read() =>
        SavedFields.Read(XGameConsts.KeyZhiShu2023) is { } saved ? PlayerDataRegistry.Instance.ZhiShu2023 = new(saved) : null;

    public override void Save() => SavedFields.Write(XGameConsts.KeyZhiShu2023, Fields);
}
