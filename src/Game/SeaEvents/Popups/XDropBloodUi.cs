namespace Game.SeaEvents.Popups;

/// <summary>Shows what was earned, rising from its place in the world.</summary>
public sealed class XDropBloodUi : Component
{
    const float Rise = 100, Seconds = 1, SecondsBeforeFading = 0.2f;

    /// <param name="amount">what stands behind the "+"</param>
    public static void Show(string amount, Vector3 worldPoint)
    {
        var view = GameUtils.OpenPanel<XDropBloodUi>(XGameConsts.UiDropBlood).Object.Get<DropBloodUi>()!;
        view.NumText.Value = "+" + amount;
        RisingSign.Hang(view.Body, worldPoint).Rise(Rise, Seconds).Then(view.Object.Destroy);
        XLater.Delay(() => view.NumText.FadeTo(0, Seconds - SecondsBeforeFading), SecondsBeforeFading);
    }
}
