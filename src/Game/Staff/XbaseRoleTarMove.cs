namespace Game.Staff;

/// <summary>A character that heads for one point at a time.</summary>
public abstract class XbaseRoleTarMove : XBaseRole
{
    public TarMove Mover { get; private set; } = null!;

    /// <summary>Seconds that a turn takes at scale 1.</summary>
    public float BaseTurnTime { get; set; } = 3;

    public void SetSpeed(float factor) => Mover.Speed = BaseSpeed * factor;

    /// <summary>Counts from the next turn on.</summary>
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
