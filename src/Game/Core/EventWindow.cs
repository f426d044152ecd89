namespace Game.Core;

/// <summary>When an event begins, ends as the player reads it, and loses its door, as stamps of <see cref="TimeUtil"/>.</summary>
public readonly record struct EventWindow(int Begin, int End, int Disappear);
