namespace Game.Trips.Fishing;

/// <summary>Leads the player through a trip with the net: cast, fight, and count what was landed.</summary>
public sealed class XBuLaoOneNewUi : Component
{
    const string SliderRests = "idle", SliderShakes = "Slider_doudong";

    /// <summary>Real seconds.</summary>
    const float TipDelay = 0.6f, SplashDelay = 0.5f, BannerSeconds = 0.5f;

    const float SecondsPerIcon = 0.1f, IconFlight = 0.5f;
    const float PulseScale = 1.44f, PulseSeconds = 0.1f;
    const float EndButtonsDelay = 0.1f;

    SaWangBuLaoUi view = null!;
    XBuLaoOneNew trip = null!;
    BuLaoHardRow rules = null!;
    NetFight? fight;
    bool isPressed;
    int shownWeight;

    public static void Show(XBuLaoOneNew trip) => GameUtils.OpenPanel<XBuLaoOneNewUi>(XGameConsts.UiSaWangBuLao).trip = trip;

    protected override void Started()
    {
        view = Object.Get<SaWangBuLaoUi>()!;
        rules = XStaticMgr.Instance.GetBuLaoHardRow(trip.Catch.HardId)!;
        PlaceBand();
        ShowWeight(0);
        view.PlayTip.SetActive(false);
        XLater.Delay(() => view.PlayTip.SetActive(fight == null && view.CastButton.Object.IsActive), TipDelay, isRealtime: true);
        view.BackButton.Object.SetActive(!FlagStore.Instance.IsSet(XGameConsts.FeatureBlockBack));
        view.BackButton.Clicked += trip.BackToMain;
        view.AgainButton.Clicked += trip.BackToMain;
        view.CastButton.Clicked += () => StartRoutine(Play());
        view.NewTripButton.Clicked += PlayAgain;
        view.TouchArea.DownHandler = _ => Press();
    }

    /// <summary>The marker covers the part of the slider in which the float must stay.</summary>
    void PlaceBand()
    {
        var bar = view.TimingSlider.Rect;
        view.BandMarker.Width = bar.Width * (rules.ZoneHigh - rules.ZoneLow);
        view.BandMarker.Object.LocalPosition = new Vector3(bar.Min.X + bar.Width * (rules.ZoneLow + rules.ZoneHigh) / 2, 0, 0);
    }

    IEnumerator<Wait?> Play()
    {
        foreach (var part in new[] { view.BackButton.Object, view.CastButton.Object, view.PlayTip }) part.SetActive(false);
        XSound.Play(XGameConsts.SoundGameUi);
        XSound.Play(XGameConsts.SoundNetOpen);
        XLater.Delay(() => XSound.Play(XGameConsts.SoundSplash), SplashDelay, isRealtime: true);
        yield return Wait.For(trip.CastNet());

        fight = new NetFight(rules, canLose: !FlagStore.Instance.IsSet(XGameConsts.FeatureBlockBack));
        yield return Wait.For(StartRoutine(Fight(fight)));
        yield return Wait.Seconds(rules.ResultDelay);
        view.TimingPanel.SetActive(false);
        view.HoldHint.SetActive(false);
        view.MissMark.SetActive(!fight.IsWon);
        yield return Wait.For(trip.Spot.Lift(fight.IsWon));
        if (fight.IsWon) yield return Wait.For(StartRoutine(CountCatch()));
        else yield return Wait.For(StartRoutine(OfferReplay()));
    }

    // ---- the fight ----

    IEnumerator<Wait?> Fight(NetFight fight)
    {
        var water = XSound.PlayKept(XGameConsts.SoundBigWater, 1, loop: true);
        view.TimingPanel.SetActive(true);
        view.HoldHint.SetActive(true);
        while (!fight.IsOver)
        {
            ShowFight(fight);
            yield return null;
            fight.Step(Time.Delta, isPressed);
            isPressed = false;
        }
        water?.Destroy();
        XSound.Play(fight.IsWon ? XGameConsts.SoundWin : XGameConsts.SoundFail);
    }

    void ShowFight(NetFight fight)
    {
        view.TimingSlider.Value = fight.Height;
        view.InBandMark.SetActive(fight.IsInZone);
        view.OutOfBandMark.SetActive(!fight.IsInZone);
        view.TooHighMark.SetActive(fight.IsTooHigh);
        view.TooLowMark.SetActive(!fight.IsInZone && !fight.IsTooHigh);
        GameUtils.SetTextIfChanged(view.CountdownText, $"{fight.SecondsLeft}");
        trip.Spot.Shake(hard: fight.IsInZone);
        trip.Spot.HaulIn(fight.Progress);
    }

    /// <summary>Anywhere on the sea.</summary>
    void Press()
    {
        if (view.CastButton.Object.IsActive) view.CastButton.Click();
        if (fight is not { IsOver: false }) return;
        isPressed = true;
        XSound.Play(XGameConsts.SoundDa);
        trip.Pull();
        foreach (var answer in new[] { view.GoodTapMark, view.GoodTapEffect, view.MissTapMark }) answer.SetActive(false);
        view.GoodTapMark.SetActive(fight.IsInZone);
        view.GoodTapEffect.SetActive(fight.IsInZone);
        view.MissTapMark.SetActive(!fight.IsInZone);
        view.SliderAnimator.Play(fight.IsInZone ? SliderRests : SliderShakes, 0);
    }

    // ---- landed ----

    IEnumerator<Wait?> CountCatch()
    {
        var fish = trip.Spot.Fish.All;
        List<int> ids = [.. fish.Select(each => each.Id)];
        trip.AwardCatch();
        view.CaughtBanner.SetActive(true);
        yield return Wait.RealSeconds(BannerSeconds);
        view.CaughtBanner.SetActive(false);

        var pulse = view.PulseTarget.ScaleTo(PulseScale, PulseSeconds).With(Ease.Linear).Loop(andBack: true);
        var left = trip.Catch.Weight;
        for (var i = 0; i < fish.Count; i++)
        {
            var isLast = i == fish.Count - 1;
            var weight = isLast ? left : Luck.Source.Next(1, Math.Max(1, left / (fish.Count - i)) + 1);
            left -= weight;
            var flight = Fly(fish[i].Model, fish[i].Id, weight);
            yield return isLast ? Wait.For(flight) : Wait.Seconds(SecondsPerIcon);
        }
        pulse.Kill();
        view.PulseTarget.LocalScale = Vector3.One;
        trip.Spot.Rest();
        XGetFishJieSuanUi.Show(isPit: false, ids, trip.Catch.Weight, cost: 0, trip.Catch.Payout, trip.Leave);
    }

    /// <summary>The fish becomes a picture of itself, which counts when it has arrived.</summary>
    Tween Fly(SceneObject model, int fishId, int weight)
    {
        var icon = GameUtils.Instantiate(view.FishIconTemplate.Object);
        icon.SetParent(view.IconLayer);
        icon.LocalPosition = new Vector3(GameUtils.WorldToCanvasPosition(model.Position), 0);
        if (Resources.Load<Sprite>(XStaticMgr.Instance.GetFishRow(fishId)!.Icon) is { } picture) icon.Get<Image>()!.Sprite = picture;
        model.Destroy();
        return icon.MoveTo(view.IconTarget.Position, IconFlight).With(Ease.Linear).Then(() =>
        {
            ShowWeight(shownWeight + weight);
            XSound.Play(XGameConsts.SoundGet);
            icon.Destroy();
        });
    }

    void ShowWeight(int weight)
    {
        shownWeight = weight;
        view.CaughtText.Value = $"x{weight}斤";
    }

    // ---- escaped ----

    IEnumerator<Wait?> OfferReplay()
    {
        view.AgainButton.Object.SetActive(false);
        view.NewTripButton.Object.SetActive(false);
        view.EndPanel.SetActive(true);
        yield return Wait.Seconds(EndButtonsDelay);
        view.AgainButton.Object.SetActive(true);
        view.NewTripButton.Object.SetActive(true);
        AnalyticsEvents.LogAdButtonShow(AnalyticsEvents.AdReplayFishing, AnalyticsEvents.AdRestartGame);
    }

    /// <summary>The same fish once more, with the same net.</summary>
    static void PlayAgain() =>
        AnalyticsEvents.EarnReward(() => XQiPaoTipsUi.EnterNetTrip(), AnalyticsEvents.AdReplayFishing, AnalyticsEvents.AdRestartGame);
}
