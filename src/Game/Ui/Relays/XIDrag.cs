namespace Game.Ui.Relays;

/// <summary>Forwards drags that begin on its object, and drops onto it, to the callbacks of a scene or panel.</summary>
public sealed class XIDrag : Component, IDragHandler, IDropHandler
{
    public Action<PointerEvent>? BeginDragHandler, DragHandler, DropHandler, EndDragHandler;

    void IDragHandler.OnBeginDrag(PointerEvent drag) => BeginDragHandler?.Invoke(drag);
    void IDragHandler.OnDrag(PointerEvent drag) => DragHandler?.Invoke(drag);
    void IDragHandler.OnEndDrag(PointerEvent drag) => EndDragHandler?.Invoke(drag);
    void IDropHandler.OnDrop(PointerEvent drop) => DropHandler?.Invoke(drop);
}
