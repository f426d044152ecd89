namespace Game.Village.Hud;

/// <summary>The doors to the events of 2023. Each is there while its event is open, with a dot when something waits behind it.</summary>
sealed class EventDoors
{
    const float Rise = 100, RiseSeconds = 0.75f, GainSeconds = 0.925f;

    /// <summary>Share of the time after which a gain begins to fade.</summary>
    const float FadeStart = 0.575f / GainSeconds;

    readonly SceneObject gain;
    readonly Door[] doors;

    public EventDoors(NewMainUi view)
    {
        gain = view.RabbitEntryObject.Get<MainRabbitUi>()!.GainTemplate;
        doors =
        [
            new(view.RabbitEntryObject, BadgeKeys.Spring, Spring2023Logic.IsOpen, () => Spring2023Logic.ResetDaily(), XMainRabbitInfoUi.Show),
            new(view.ValentineEntryObject, BadgeKeys.Valentine, Valentine2023Logic.IsOpen, Valentine2023Logic.Refresh, XValentineEggUi.Show),
            new(view.ZhiShuEntryObject, BadgeKeys.ZhiShu, ZhiShu2023Logic.IsOpen, () => ZhiShu2023Logic.ResetDaily(), XZhiShuEggUi.Show),
            new(view.TaChunEntryObject, BadgeKeys.TaChun, () => TaChun2023Logic.IsOpen() && !Labour2023Logic.IsOpen(), TaChun2023Logic.Refresh, XTaChunEggUi.Show),
            new(view.LabourEntryObject, BadgeKeys.Labour, Labour2023Logic.IsOpen, () => Labour2023Logic.ResetDaily(), XLabourEggUi.Show),
        ];
    }

    public void Refresh()
    {
        foreach (var door in doors) door.Refresh();
    }

    /// <summary>What was caught for the spring festival rises beside its door.</summary>
    public void ShowGain(FishRow fish, int count)
    {
        var label = GameUtils.Instantiate(gain);
        label.Get<Text>()!.Value = $"+{count}";
        label.GetInChildren<Image>()!.Sprite = Resources.Load<Sprite>(fish.SmallIcon);
        label.MoveLocalTo(label.LocalPosition + new Vector3(0, Rise, 0), RiseSeconds).With(Ease.Linear).InRealTime();
        label.Get<FadeGroup>()!.FadeTo(0, GainSeconds).With(time => Math.Max(0, (time - FadeStart) / (1 - FadeStart))).InRealTime().Then(label.Destroy);
    }

    sealed class Door
    {
        readonly MainComEggUi view;
        readonly string redDotKey;
        readonly Func<bool> isOpen;
        readonly Action renew;

        /// <param name="renew">lets the event begin its day, also when nobody comes in</param>
        public Door(SceneObject door, string redDotKey, Func<bool> isOpen, Action renew, Action open)
        {
            (view, this.redDotKey, this.isOpen, this.renew) = (door.Get<MainComEggUi>()!, redDotKey, isOpen, renew);
            view.Button.Clicked += () => XSound.PlayUi(XGameConsts.SoundClick);
            view.Button.Clicked += open;
        }

        public void Refresh()
        {
            view.Root.SetActive(isOpen());
            if (!view.Root.IsActiveSelf) return;
            renew();
            view.RedDot.SetActive(XRedPoint.Instance.IsRed(redDotKey));
        }
    }
}
