namespace Game.SeaEvents.Giant;

/// <summary>The radar for the next giant: it searches, counts down while the giant creeps to its middle, and calls once it is there.</summary>
public sealed class XWinSuperBigUi : Component
{
    /// <summary>Degrees a second.</summary>
    const float SweepSpeed = 80, SweepSpeedWhenDue = 280;
    const float CallSeconds = 1.2f;

    WinSuperBigUi view = null!;
    Vector3 farAway;
    float untilCall;

    /// <summary>Where the player looks at it anyway, it need not call.</summary>
    public bool InPanel { get; set; }

    static SuperBigRow? NextGiant =>
        PlayerDataRegistry.Instance.GiantCatch is { } giant ? XStaticMgr.Instance.GetSuperBigRow(giant.Stage) : null;

    protected override void Started()
    {
        view = Object.Get<WinSuperBigUi>()!;
        view.Button.Clicked += () =>
        {
            if (!InPanel) XSuperBigUi.Show();
        };
        farAway = view.Marker.LocalPosition;
        if (NextGiant is { } next) view.Icon.Sprite = Resources.Load<Sprite>(XStaticMgr.Instance.GetFishRow(next.FishId)!.Icon);
    }

    protected override void Frame()
    {
        var left = SuperBigLogic.SecondsToNext;
        var isDue = left == 0;
        view.IdleGroup.SetActive(left == null);
        view.ScheduledGroup.SetActive(left != null);
        view.CountdownGroup.SetActive(left > 0);
        view.DueGroup.SetActive(isDue);
        view.DueHint.SetActive(isDue && !DialogManager.HasOpenDialog);
        view.Sweep.LocalRotation *= Angles.FromEuler(new(0, 0, -(isDue ? SweepSpeedWhenDue : SweepSpeed) * Time.RealDelta));
        if (left is { } seconds) Approach(seconds);
        if (isDue && !InPanel) Call();
        else untilCall = 0;
    }

    void Approach(int seconds)
    {
        GameUtils.SetTextIfChanged(view.CountdownText, TimeUtil.FormatCountdown(seconds));
        var way = NextGiant is { ArrivalSeconds: > 0 } next ? Math.Min((float)seconds / next.ArrivalSeconds, 1) : 0;
        view.Marker.LocalPosition = Vector3.Lerp(view.Target.LocalPosition, farAway, way);
    }

    void Call()
    {
        untilCall -= Time.Delta;
        if (untilCall > 0) return;
        untilCall = CallSeconds;
        XSound.Play(XGameConsts.SoundRadarArrive);
    }
}
