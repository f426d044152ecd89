namespace Game.Village.Hud;

/// <summary>The doors to the events of 2023. Each is there while its event is open, with a dot when something waits behind it.</summary>
sealed class EventDoors
{
    readonly Door[] doors;

    public EventDoors(NewMainUi view)
    {
        var valentine = view.ValentineEntryObject.Get<MainValentineUi>()!;
        var taChun = view.TaChunEntryObject.Get<MainComEggUi>()!;
        doors =
        [
            new(valentine.Body, valentine.RedDot, "rp_main_valentine", Valentine2023Logic.IsOpen, Valentine2023Logic.Refresh),
            new(taChun.Root, taChun.RedDot, "rp_main_tachun", () => TaChun2023Logic.IsOpen() && !Labour2023Logic.IsOpen(), TaChun2023Logic.Refresh),
        ];
        Bind(valentine.EnterButton, XValentineEggUi.Show);
        Bind(taChun.Button, XTaChunEggUi.Show);
    }

    public void Refresh()
    {
        foreach (var door in doors) door.Refresh();
    }

    static void Bind(Button button, Action open) => button.Clicked += () =>
    {
        XSound.PlayUi(XGameConsts.SoundClick);
        open();
    };

    /// <param name="Renew">lets the event begin its day, also when nobody comes in</param>
    sealed record Door(SceneObject Body, SceneObject RedDot, string RedDotKey, Func<bool> IsOpen, Action Renew)
    {
        public void Refresh()
        {
            Body.SetActive(IsOpen());
            if (!Body.IsActiveSelf) return;
            Renew();
            RedDot.SetActive(XRedPoint.Instance.IsRed(RedDotKey));
        }
    }
}
