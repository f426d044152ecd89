namespace Game.Ui.Relays;

/// <summary>
/// Hands what the pointer does to its object on to whoever runs the scene or panel. Each field holds one callback.
/// </summary>
public sealed class XIPoint : Component, IClickHandler, IPressHandler, IHoverHandler
{
    public Action<PointerEvent>? ClickHandler, DownHandler, EnterHandler, ExitHandler, UpHandler;

    void IClickHandler.OnClick(PointerEvent click) => ClickHandler?.Invoke(click);
    void IPressHandler.OnPress(PointerEvent press) => DownHandler?.Invoke(press);
    void IPressHandler.OnRelease(PointerEvent release) => UpHandler?.Invoke(release);
    void IHoverHandler.OnEnter(PointerEvent pointer) => EnterHandler?.Invoke(pointer);
    void IHoverHandler.OnExit(PointerEvent pointer) => ExitHandler?.Invoke(pointer);
}
