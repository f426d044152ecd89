namespace Game.Start;

/// <summary>
/// Notices that enough was caught for another net trip, in whatever scene the player is, and asks whether to go when the player
/// rests in the village.
/// </summary>
public sealed class XGameBeautyFIshTIme : Component
{
    protected override void Frame()
    {
        if (!RestingHand.IsResting) return;
        if (FishLogic.UnlockRareFinds() is not { Status: 0, Found: 1 } || !XMainGameNew.Instance.IsIdleInVillage()) return;
        if (XQiPaoTipsUi.HasNetTrips) RestingHand.Surprise(() => XRongLiangTipsUi.EnsureRoom(() => XQiPaoTipsUi.Show(TripQuestion.CastNet)));
    }
}
