namespace Game.Ui.Relays;

/// <summary>Hands on how far a drag on its object goes sideways.</summary>
[Unreached]
public sealed class UDragEnhanceView : Component, IDragHandler
{
    Action? begin, end;
    Action<float>? drag;

    public void SetHandlers(Action? begin, Action<float>? drag, Action? end) => (this.begin, this.drag, this.end) = (begin, drag, end);

    void IDragHandler.OnBeginDrag(PointerEvent e) => begin?.Invoke();

    void IDragHandler.OnDrag(PointerEvent e)
    {
        if (e.Delta.X != 0) drag?.Invoke(e.Delta.X);
    }

    void IDragHandler.OnEndDrag(PointerEvent e)
    {
        if (e.Delta.X != 0) drag?.Invoke(e.Delta.X);
        end?.Invoke();
    }
}
