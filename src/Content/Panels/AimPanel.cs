namespace Content.Panels;

/// <summary>
/// An abandoned design for catching fish by hand: the player drags to aim, and a curve of dots shows where the hand will go. The game never
/// opens this panel; only <c>--show</c> does.
/// </summary>
static class AimPanel
{
    const int Dots = 14;

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Hud);
        var view = root.Add<BuLaoUi>();
        view.PressArea = screen.TouchArea();
        view.DragArea = view.PressArea.Object.Add<XIDrag>();
        screen.Image(Boxes.Bubble, 0, 860, 760, 116);
        screen.Text("按住，拖到哪儿就瞄到哪儿！", 0, 860, 700, 100, fontSize: 42);

        // dots along the curve, which get smaller towards its end
        var dots = screen.Group(0, 0, 0, 0);
        for (var i = 0; i < Dots; i++) dots.Image(Boxes.HudRound, 0, 0, 56 - 2 * i, 56 - 2 * i);
        view.DotsRoot = dots.Object;

        // the curve leads from the hand to the targeted fish, and bends towards the control point
        view.EndMarker = screen.Sticker("fish", 0, 0, size: 150).Object;
        view.StartPoint = screen.Icon("hand", 0, -760, size: 190).Object;
        view.ControlPoint = screen.Group(-420, -100, 0, 0).Object;
        root.Add<XBuLaoUi>(); // the code that opens a panel usually adds this
    }
}
