namespace Game.Save.Records;

/// <summary>Labour day. The server may move its dates.</summary>
public sealed class Labour2023Record : LotteryRecord
{
    public int StartTime = 1682870400; // 2023-04-30 16:00
    public int EndTime = 1685462400; // 2023-05-30 16:00, as shown to the player
    public int CloseTime = 1685462400;

    public Labour2023Record()
    {
    }

    Labour2023Record(SavedFields saved) : base(saved) =>
        (StartTime, EndTime, CloseTime) = (saved.Int(), saved.Int(), saved.Int());

    public void Create() => PlayerDataRegistry.Instance.Labour2023 = this;

    public static Labour2023Record? Read() =>
        SavedFields.Read(XGameConsts.KeyLabour2023) is { } saved ? PlayerDataRegistry.Instance.Labour2023 = new(saved) : null;

    public override void Save() => SavedFields.Write(XGameConsts.KeyLabour2023, [.. Fields, StartTime, EndTime, CloseTime]);
}
