namespace Game.Ui.Relays;

/// <summary>
/// Hands drags that begin on its object, and what is dropped there, on to whoever runs the scene or panel. Each field holds
/// one callback.
/// </summary>
public sealed class XIDrag : Component, IDragHandler, IDropHandler
{
    public Action<PointerEvent>? BeginDragHandler, DragHandler, DropHandler, EndDragHandler;

    void IDragHandler.OnBeginDrag(PointerEvent drag) => BeginDragHandler?.Invoke(drag);
    void IDragHandler.OnDrag(PointerEvent drag) => DragHandler?.Invoke(drag);
    void IDragHandler.OnEndDrag(PointerEvent drag) => EndDragHandler?.Invoke(drag);
    void IDropHandler.OnDrop(PointerEvent drop) => DropHandler?.Invoke(drop);
}
