namespace Engine;

/// <summary>Components with this interface hear what touches the triggers of their object.</summary>
public interface ITriggerHandler
{
    void OnTouch(Collider other, Touch touch);
}

/// <summary>A touch lasts for every fixed step between its first and its last one.</summary>
public enum Touch { Begins, Lasts, Ends }

/// <summary>
/// Tells triggers who entered, stays in and left their shape, after each fixed step. Two shapes touch when the upright
/// boxes around them do.
/// </summary>
internal static class Contacts
{
    static HashSet<(Collider Trigger, Collider Other)> touching = [], before = [];

    public static void Step()
    {
        (touching, before) = (before, touching);
        touching.Clear();
        foreach (var trigger in Collider.All)
            if (trigger.IsTrigger) FindTouching(trigger);
        foreach (var pair in touching) Tell(pair, before.Contains(pair) ? Touch.Lasts : Touch.Begins);
        foreach (var pair in before)
            if (!touching.Contains(pair)) Tell(pair, Touch.Ends);
    }

    static void FindTouching(Collider trigger)
    {
        var (low, high) = trigger.Bounds;
        foreach (var other in Collider.All)
        {
            if (other.Object == trigger.Object) continue;
            var (otherLow, otherHigh) = other.Bounds;
            if (low.X <= otherHigh.X && low.Y <= otherHigh.Y && low.Z <= otherHigh.Z && otherLow.X <= high.X && otherLow.Y <= high.Y && otherLow.Z <= high.Z)
                touching.Add((trigger, other));
        }
    }

    static void Tell((Collider Trigger, Collider Other) pair, Touch touch)
    {
        var components = pair.Trigger.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is { IsRunning: true } and ITriggerHandler handler) handler.OnTouch(pair.Other, touch);
    }
}
