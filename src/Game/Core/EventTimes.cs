namespace Game.Core;

/// <summary>When an event of 2023 takes place, on the local clock. Its entry stays until it disappears.</summary>
public sealed record EventTimes(DateTime Begin, DateTime End, DateTime Disappear)
{
    public EventWindow ToWindow() => new(TimeUtil.ToStamp(Begin), TimeUtil.ToStamp(End), TimeUtil.ToStamp(Disappear));
}
