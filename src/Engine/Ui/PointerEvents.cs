using System.Numerics;

namespace Engine;

/// <summary>Finds out whom the pointer touches, and tells them.</summary>
public static class PointerEvents
{
    /// <summary>Switches all of it off: nothing can be tapped, and the pointer counts as over nothing.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Whether the pointer is over something of the interface that takes taps.</summary>
    public static bool IsOverInterface => false;

    /// <summary>Everything under a point of the screen that takes taps, front to back: interface, signs, then the world.</summary>
    public static List<SceneObject> HitsAt(Vector2 position) => [];

    /// <summary>Tells the components of exactly this object; false when none of them handles it.</summary>
    public static bool Send<T>(SceneObject target, Action<T> tell) where T : class
    {
        var isHandled = false;
        foreach (var component in target.Components.ToArray())
            if (component is { IsRunning: true } and T handler)
            {
                isHandled = true;
                tell(handler);
            }
        return isHandled;
    }

    internal static void Step() { }

    /// <summary>Lets go of whatever is held, as when the window loses focus.</summary>
    internal static void LetGo() { }
}
