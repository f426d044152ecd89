namespace Game.SeaEvents.Popups;

/// <summary>A label such as "+128" that shows earned money. It rises from a place in the world and fades out.</summary>
public sealed class XDropBloodUi : Component
{
    const float RiseHeight = 100, RiseSeconds = 1, SecondsBeforeFading = 0.2f;

    /// <summary>Shows the label above a point in the world.</summary>
    /// <param name="amount">the formatted number, without "+"</param>
    /// <param name="facePoint">the point above which the player sees the label; null: <paramref name="worldPoint"/></param>
    public static void Show(string amount, Vector3 worldPoint, Vector3? facePoint = null)
    {
        var panel = GameUtils.OpenPanel<XDropBloodUi>(XGameConsts.UiDropBlood);
        var view = panel.Object.Get<DropBloodUi>()!;
        view.NumText.Value = "+" + amount;
        RisingSign.Pin(view.Body, worldPoint, facePoint: facePoint).Rise(RiseHeight, RiseSeconds).Then(view.Object.Destroy);
        XLater.Delay(() => view.NumText.FadeTo(0, RiseSeconds - SecondsBeforeFading), SecondsBeforeFading);
    }
}
