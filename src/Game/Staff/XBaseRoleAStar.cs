namespace Game.Staff;

/// <summary>A character that finds its way around what stands about.</summary>
public abstract class XBaseRoleAStar : XBaseRole
{
    public MyAStarObj Agent { get; private set; } = null!;

    public void SetSpeed(float factor) => Agent.Speed = BaseSpeed * factor;

    /// <inheritdoc cref="MyAStarObj.MoveTo"/>
    public void MoveTo(Vector3 target, Action? onArrive = null) => Agent.MoveTo(target, onArrive);

    /// <inheritdoc cref="MyAStarObj.Stop"/>
    public void Stop(bool invokeCallback) => Agent.Stop(invokeCallback);

    protected override void Created()
    {
        base.Created();
        Agent = Object.Add<MyAStarObj>();
    }
}
