namespace Game.Ui.Relays;

/// <summary>Forwards contacts with the trigger collider of its object to callbacks, which get the other collider.</summary>
public sealed class XITrigger : Component, ITriggerHandler
{
    public Action<Collider>? EnterHandler, StayHandler, ExitHandler;

    void ITriggerHandler.OnTouch(Collider other, Touch touch)
    {
        var handler = touch switch { Touch.Begins => EnterHandler, Touch.Lasts => StayHandler, _ => ExitHandler };
        handler?.Invoke(other);
    }
}
