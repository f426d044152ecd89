namespace Game.Staff;

/// <summary>A character that moves towards a target in a curve, ignoring obstacles.</summary>
public abstract class XbaseRoleTarMove : XBaseRole
{
    public TarMove Mover { get; private set; } = null!;

    /// <summary>Duration of a turn at scale 1, in seconds.</summary>
    public float BaseTurnTime { get; set; } = 3;

    public void SetSpeed(float factor) => Mover.Speed = BaseSpeed * factor;

    /// <summary>Sets the duration of all future turns, as a multiple of <see cref="BaseTurnTime"/>.</summary>
    public void SetTurnTimeScale(float scale) => Mover.TurnTime = BaseTurnTime * scale;

    /// <inheritdoc cref="TarMove.MoveTo"/>
    public void MoveTo(Vector3 target, Action? onArrive = null) => Mover.MoveTo(target, onArrive);

    /// <inheritdoc cref="TarMove.Stop"/>
    public void Stop(bool invokeCallback) => Mover.Stop(invokeCallback);

    protected override void Created()
    {
        base.Created();
        Mover = Object.Add<TarMove>();
    }
}
