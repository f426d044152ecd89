namespace Game.Aquarium;

/// <summary>The same for a model that fills the screen: it turns wherever the finger is.</summary>
[Unreached]
public sealed class XFingersDrag : XNewFingersDrag
{
    public XFingersDrag() => DragFactor = 10;

    protected override void Frame()
    {
        IsHeld = Pointer.IsHeld;
        base.Frame();
    }
}
