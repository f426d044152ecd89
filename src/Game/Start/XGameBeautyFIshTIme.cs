namespace Game.Start;

/// <summary>
/// Notices that enough was caught for another net trip, in whatever scene the player is, and asks at once whether to go when
/// nothing else is happening in the village.
/// </summary>
public sealed class XGameBeautyFIshTIme : Component
{
    protected override void Frame()
    {
        if (!DialogManager.IsQuiet || XUpdate.IsPaused) return;
        if (FishLogic.UnlockRareFinds() is not { Status: 0, Found: 1 } || !XMainGameNew.Instance.IsIdleInVillage()) return;
        if (XQiPaoTipsUi.HasNetTrips) XRongLiangTipsUi.EnsureRoom(() => XQiPaoTipsUi.Show(TripQuestion.CastNet));
    }
}
