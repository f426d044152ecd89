namespace Game.Core.Boot;

/// <summary>Notices that enough was caught for another net trip, in whatever scene the player is.</summary>
public sealed class XGameBeautyFIshTIme : Component
{
    protected override void Frame()
    {
        if (!DialogManager.HasOpenDialog && !XLoadingMgr.IsShowing && !XUpdate.IsPaused) FishLogic.UnlockRareFinds();
    }
}
