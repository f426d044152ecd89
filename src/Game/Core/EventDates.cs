namespace Game.Core;

/// <summary>Dates of a festival, as timestamps of <see cref="TimeUtil"/>.</summary>
/// <param name="End">the end date shown to the player</param>
/// <param name="Disappear">when the festival's button leaves the HUD</param>
public readonly record struct EventDates(int Begin, int End, int Disappear);
