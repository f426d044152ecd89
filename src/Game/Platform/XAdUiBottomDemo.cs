namespace Game.Platform;

/// <summary>Placeholder for a banner ad: a black bar at the bottom of the screen that blocks touches.</summary>
public sealed class XAdUiBottomDemo : Component
{
    const float BarHeight = 180;

    public static XAdUiBottomDemo Show() => XAdUiDemo.Open<XAdUiBottomDemo>(order: 100);

    public void Close() => Object.Destroy();

    protected override void Created()
    {
        var size = new Vector2(Screen.Width, BarHeight);
        var bottomCentre = new Vector2(0.5f, 0);
        var safePanel = XAdUiDemo.MakeSafePanel(Object);
        var bar = XAdUiDemo.MakeButton("closeBtn", safePanel, size, bottomCentre, XAdUiDemo.Black, onClick: null);
        XAdUiDemo.MakeText("timer_text", bar.Object, size, bottomCentre, "广告条", fontSize: 50);
    }
}
