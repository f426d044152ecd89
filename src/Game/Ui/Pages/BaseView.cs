namespace Game.Ui.Pages;

/// <summary>A page. It leaves its stack when it is destroyed.</summary>
[Unreached]
public class BaseView : Component
{
    public ViewStack? Stack { get; internal set; }

    /// <summary>Only for pages that have something to animate.</summary>
    public XAnim? Anim { get; private set; }

    protected override void Created()
    {
        if (Object.GetInChildren<Animator>(hiddenToo: true) != null) Anim = Object.Add<XAnim>();
    }

    protected override void Destroyed() => Stack?.RemoveView(this);
}
