namespace Game.Ui;

/// <summary>Black text on a white sheet that is just as large as the text needs.</summary>
public sealed class XTipsView : Component
{
    const float FontSize = 40, Margin = 20, MinWidth = 360;

    FadeGroup fade = null!;
    XCircleRect back = null!;
    Text label = null!;

    public float Alpha { get => fade.Alpha; set => fade.Alpha = value; }

    public string Text
    {
        get => label.Value;
        set
        {
            label.Value = value;
            var size = label.PreferredSize + new Vector2(2 * Margin);
            back.Rect.Size = new Vector2(Math.Max(size.X, MinWidth), size.Y);
        }
    }

    protected override void Created()
    {
        fade = Object.GetOrAdd<FadeGroup>();
        back = new SceneObject("back", Object).Add<XCircleRect>();
        (back.Radius, back.CatchesPointer) = (Margin, false);
        label = new SceneObject("text", Object).Add<Text>();
        (label.FontSize, label.Colour) = (FontSize, 0);
    }
}
