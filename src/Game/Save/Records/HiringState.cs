namespace Game.Save.Records;

/// <summary>Who was hired, and what the hiring office still has to offer.</summary>
public sealed class HiringState
{
    public List<string> EmployeeIds = []; // in the order of hiring
    public int DayStamp; // when the draws were last renewed
    public int FreeDrawReadyAt;
    public int FreeDrawsLeft;
    public int AdvancedDrawsLeft;
    public int PityCounter; // advanced draws until one comes from the top pool
    public int GuaranteeIndex; // how many of the planned first draws were given

    public void Init() => PlayerDataRegistry.Instance.Hiring = this;

    public static HiringState? Read() => SavedFields.Read(XGameConsts.KeyPlayerCards) is not { } saved ? null
        : PlayerDataRegistry.Instance.Hiring = new()
        {
            EmployeeIds = saved.List<string>(),
            DayStamp = saved.Int(),
            FreeDrawReadyAt = saved.Int(),
            FreeDrawsLeft = saved.Int(),
            AdvancedDrawsLeft = saved.Int(),
            PityCounter = saved.Int(),
            GuaranteeIndex = saved.Int(),
        };

    public void Save() => SavedFields.Write(XGameConsts.KeyPlayerCards,
        EmployeeIds, DayStamp, FreeDrawReadyAt, FreeDrawsLeft, AdvancedDrawsLeft, PityCounter, GuaranteeIndex);
}
