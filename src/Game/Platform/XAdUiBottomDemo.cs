namespace Game.Platform;

/// <summary>The placeholder for a banner: a black bar at the foot of the screen that takes touches until the platform hides it.</summary>
public sealed class XAdUiBottomDemo : Component
{
    const float BarHeight = 180;

    public static XAdUiBottomDemo Show() => XAdUiDemo.Open<XAdUiBottomDemo>(order: 100);

    public void Close() => Object.Destroy();

    protected override void Created()
    {
        var (size, foot) = (new Vector2(Screen.Width, BarHeight), new Vector2(0.5f, 0));
        var bar = XAdUiDemo.MakeButton("closeBtn", XAdUiDemo.MakeSafePanel(Object), size, foot, colour: 0, onClick: null);
        XAdUiDemo.MakeText("timer_text", bar.Object, size, foot, "广告条", 50);
    }
}
