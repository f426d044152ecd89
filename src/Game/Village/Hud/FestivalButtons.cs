namespace Game.Village.Hud;

/// <summary>The HUD buttons of the 2023 festivals. A red dot on a button means that there is something to do or to claim.</summary>
sealed class FestivalButtons
{
    // How far and for how long the label of a caught festival fish rises, and how long it is shown.
    const float RiseHeight = 100, RiseSeconds = 0.75f, LabelSeconds = 0.925f;

    /// <summary>Share of <see cref="LabelSeconds"/> after which the label begins to fade.</summary>
    const float FadeStart = 0.575f / LabelSeconds;

    readonly NewMainUi view;

    public FestivalButtons(NewMainUi view)
    {
        this.view = view;
        foreach (var (festival, buttonView) in view.FestivalButtons)
            buttonView.Button.Clicked += () => OnEnterClick(festival);
    }

    public void Refresh()
    {
        foreach (var (festival, buttonView) in view.FestivalButtons)
        {
            buttonView.Root.SetActive(festival.HasHudButton());
            festival.Refresh(); // may unlock a reward, for which the red dot lights up
            buttonView.RedDot.SetActive(XRedPoint.Instance.IsRed(festival.BadgeKey));
        }
    }

    static void OnEnterClick(EventLogic festival)
    {
        XSound.PlayUi(XGameConsts.SoundClick);
        PanelTiming.OpenIgnoringTaps(festival.OpenPanel); // a second tap would hit the close button of the new panel
    }

    /// <summary>Shows "+1" with a picture of the fish, rising beside the button of the spring festival.</summary>
    public void FlyInItems(FishRow fish, int count)
    {
        var label = GameUtils.Instantiate(view.GainTemplate);
        label.Get<Text>()!.Value = $"+{count}";
        if (Resources.Load<Sprite>(fish.SmallIcon) is { } picture) label.GetInChildren<Image>()!.Sprite = picture;
        AnimateGainLabel(label);
    }

    static void AnimateGainLabel(SceneObject label)
    {
        var end = label.LocalPosition + new Vector3(0, RiseHeight, 0);
        label.MoveLocalTo(end, RiseSeconds).With(Ease.Linear).InRealTime();
        label.Get<FadeGroup>()!.FadeTo(0, LabelSeconds).With(WaitThenFade).InRealTime().Then(label.Destroy);
    }

    /// <summary>Easing function: 0 until <see cref="FadeStart"/>, then linear up to 1.</summary>
    static float WaitThenFade(float time) => Math.Max(0, (time - FadeStart) / (1 - FadeStart));
}
