namespace Game.Ui.Relays;

/// <summary>Like <see cref="XITrigger"/>, and says where a touch began. On a solid object it hears of other solid things.</summary>
[Unreached]
public sealed class ColliderListener : Component, ITriggerHandler
{
    public Action<Collider, Vector3>? CollisionEnterHandler, TriggerEnterHandler;
    public Action<Collider>? CollisionExitHandler, TriggerStayHandler, TriggerExitHandler;

    Collider own = null!;

    /// <summary>The listener of the collider's object, which gets one if it has none.</summary>
    public static ColliderListener Get(Collider collider) => collider.Object.GetOrAdd<ColliderListener>();

    protected override void Created()
    {
        own = Object.Get<Collider>()!;
        own.TellsCollisions = !own.IsTrigger;
    }

    void ITriggerHandler.OnTouch(Collider other, Touch touch)
    {
        var (low, high) = other.Bounds;
        switch (touch)
        {
            case Touch.Begins when own.IsTrigger: TriggerEnterHandler?.Invoke(other, Vector3.Clamp(Object.Position, low, high)); break;
            case Touch.Begins: CollisionEnterHandler?.Invoke(other, (Vector3.Max(low, own.Bounds.Low) + Vector3.Min(high, own.Bounds.High)) / 2); break;
            case Touch.Lasts when own.IsTrigger: TriggerStayHandler?.Invoke(other); break;
            case Touch.Ends: (own.IsTrigger ? TriggerExitHandler : CollisionExitHandler)?.Invoke(other); break;
        }
    }
}
