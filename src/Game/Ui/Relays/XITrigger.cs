namespace Game.Ui.Relays;

/// <summary>Hands on what touches the trigger collider of its object. Each field holds one callback.</summary>
public sealed class XITrigger : Component, ITriggerHandler
{
    public Action<Collider>? EnterHandler, StayHandler, ExitHandler;

    void ITriggerHandler.OnTouch(Collider other, Touch touch)
    {
        var handler = touch switch { Touch.Begins => EnterHandler, Touch.Lasts => StayHandler, _ => ExitHandler };
        handler?.Invoke(other);
    }
}
