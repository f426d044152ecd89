namespace Game.Village.Hud;

/// <summary>The doors to the events of 2023. Each is there while its event is open, with a dot when something waits behind it.</summary>
sealed class EventDoors
{
    readonly Door[] doors;

    public EventDoors(NewMainUi view) => doors =
    [
        new(view.ValentineEntryObject, "rp_main_valentine", Valentine2023Logic.IsOpen, Valentine2023Logic.Refresh, XValentineEggUi.Show),
        new(view.ZhiShuEntryObject, "rp_main_zhishu", ZhiShu2023Logic.IsOpen, () => ZhiShu2023Logic.ResetDaily(), XZhiShuEggUi.Show),
        new(view.TaChunEntryObject, "rp_main_tachun", () => TaChun2023Logic.IsOpen() && !Labour2023Logic.IsOpen(), TaChun2023Logic.Refresh, XTaChunEggUi.Show),
        new(view.LabourEntryObject, "rp_main_labor", Labour2023Logic.IsOpen, () => Labour2023Logic.ResetDaily(), XLabourEggUi.Show),
    ];

    public void Refresh()
    {
        foreach (var door in doors) door.Refresh();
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
