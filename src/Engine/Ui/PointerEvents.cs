namespace Engine;

/// <summary>Finds out whom the pointer touches, and tells them.</summary>
public static class PointerEvents
{
    internal static void Step() { }

    /// <summary>Lets go of whatever is held, as when the window loses focus.</summary>
    internal static void LetGo() { }
}
