namespace Game.Platform;

/// <summary>When an event begins, ends, and loses its entry, as stamps of <see cref="TimeUtil"/>.</summary>
public sealed record EventWindow(int Begin, int End, int Disappear);

/// <summary>The times of the events that can be moved. None leaves an event where it is.</summary>
public sealed record EventSchedule(EventWindow? Spring, EventWindow? TaChun, EventWindow? Labour);
