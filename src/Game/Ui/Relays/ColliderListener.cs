namespace Game.Ui.Relays;

/// <summary>Like <see cref="XITrigger"/>, and says where a touch began.</summary>
public sealed class ColliderListener : Component, ITriggerHandler
{
    public Action<Collider, Vector3>? TriggerEnterHandler;
    public Action<Collider>? TriggerStayHandler, TriggerExitHandler;

    /// <summary>The listener of the collider's object, which gets one if it has none.</summary>
    public static ColliderListener Get(Collider collider) => collider.Object.GetOrAdd<ColliderListener>();

    void ITriggerHandler.OnTouch(Collider other, Touch touch)
    {
        if (touch == Touch.Begins) TriggerEnterHandler?.Invoke(other, Vector3.Clamp(Object.Position, other.Bounds.Low, other.Bounds.High));
        else (touch == Touch.Lasts ? TriggerStayHandler : TriggerExitHandler)?.Invoke(other);
    }
}
