namespace Game.Core;

/// <summary>Dates of a festival in the settings file, in local time.</summary>
/// <param name="End">the end date shown to the player</param>
/// <param name="Disappear">when the festival's button leaves the HUD</param>
public sealed record EventDatesSetting(DateTime Begin, DateTime End, DateTime Disappear)
{
    public EventDates ToTimestamps() => new(TimeUtil.ToTimestamp(Begin), TimeUtil.ToTimestamp(End), TimeUtil.ToTimestamp(Disappear));
}
